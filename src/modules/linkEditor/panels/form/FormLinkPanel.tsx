/*
 * Assembles the settings of a form link from sections that all edit one shared form. The form is
 * created in the panel and passed down, so a save started in one section carries the values of the
 * others. The field list commits a whole new array at once, while text inputs get their props
 * spread from form.text or trimmedText.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, MultilineInput } from '@/modules/common';
import { PanelSection } from '../parts/PanelSection';
import { PanelText } from '../parts/PanelText';
import { Fields } from './Fields';
import { TermsConditions } from './TermsConditions';
import { trimmedText, useFormLinkForm, type FormLinkForm } from './useFormLinkForm';

export function FormLinkPanel() {
  const { t } = useTranslation();
  const form = useFormLinkForm();
  return (
    <>
      <PanelText helpUrl={t('ConfigPanel:FORM_LINK.helpLink')}>{t('ConfigPanel:FORM_LINK.message')}</PanelText>
      <Fields fields={form.values.fields} onChange={(fields) => form.commit('fields', fields)} />
      <Responses form={form} />
      <AdditionalSettings form={form} />
      <TermsConditions form={form} />
    </>
  );
}

/**
 * While answers are sent by email, an empty recipient fails the schema, even on a form where
 * nothing else was changed.
 */
function Responses({ form }: { form: FormLinkForm }) {
  const { t } = useTranslation();
  return (
    <PanelSection
      title={t('ConfigPanel:FORM_LINK.responsesTitle')}
      description={t('ConfigPanel:FORM_LINK.responsesDescription')}
    >
      <FloatingInput
        label={t('ConfigPanel:FORM_LINK.emailRecipientLabel')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        {...trimmedText(form, 'emailRecipient')}
      />
    </PanelSection>
  );
}

/**
 * Neither text has a rule in the schema, so both may stay empty, and they are kept as typed,
 * without trimming.
 */
function AdditionalSettings({ form }: { form: FormLinkForm }) {
  const { t } = useTranslation();
  return (
    <PanelSection title={t('ConfigPanel:FORM_LINK.additionalSettings')}>
      <MultilineInput label={t('ConfigPanel:FORM_LINK.linkDescriptionLabel')} {...form.text('linkDescription')} />
      <FloatingInput
        label={t('ConfigPanel:FORM_LINK.confirmationMessageLabel')}
        {...form.text('confirmationMessage')}
      />
    </PanelSection>
  );
}
