/*
 * Decides which of a form link's values are unfit to save, as a list of checks with a path, a
 * result and a message. The rules for the terms apply only while these are switched on.
 */
import { isEmail } from '@/core/isEmail';
import { isWebUrl } from '@/core/urls';
import { i18nInstance } from '@/i18n/language';
import { FormSubmissionMethod } from '@/modules/links/shared/constants';
import type { FormSchema } from '../parts/validateFormSchema';
import type { FormLinkValues } from './formLinkValues';

const { t } = i18nInstance;

/**
 * An empty URL isn't invalid here, as it has a check and message of its own: '' gives false,
 * 'terms' gives true.
 */
export const isInvalidTermsUrl = (url: string) => url !== '' && !isWebUrl(url);

export const formLinkSchema: FormSchema<FormLinkValues> = (values) => {
  const { submissionMethod, emailRecipient, termsConditions, termsConditionsLabel, termsConditionsUrl } = values;
  // The two checks on the URL exclude each other, so at most one of their messages applies.
  return [
    {
      path: 'emailRecipient',
      fails: emailRecipient === '' ? submissionMethod === FormSubmissionMethod.sendEmail : !isEmail(emailRecipient),
      message: t('ConfigPanel:FORM_LINK.error.emailRecipient'),
    },
    {
      path: 'termsConditionsLabel',
      fails: termsConditions && termsConditionsLabel.trim() === '',
      message: t('ConfigPanel:FORM_LINK.error.termsConditionsLabel'),
    },
    {
      path: 'termsConditionsUrl',
      fails: termsConditions && isInvalidTermsUrl(termsConditionsUrl),
      message: t('ConfigPanel:FORM_LINK.error.termsConditionsUrlValidation'),
    },
    {
      path: 'termsConditionsUrl',
      fails: termsConditions && termsConditionsUrl === '',
      message: t('ConfigPanel:FORM_LINK.error.termsConditionsUrlRequired'),
    },
  ];
};
