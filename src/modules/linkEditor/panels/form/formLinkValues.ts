/*
 * Turns a link's stored form context into the complete values that the form edits and saves. A
 * link without such a context takes the same path and comes out with the defaults. The type of the
 * values is derived from the function that builds them, so a setting added there is part of the
 * type too.
 */
import type { FormLinkFieldInput } from '@/api/generated/types';
import { FormFieldType, FormSubmissionMethod } from '@/modules/links/shared/constants';
import type { Link } from '@/modules/links/shared/Link';

type FormLinkContext = Extract<Link['context'], { __typename: 'FormLinkContext' }>;

/** Also the mutation's input, field for field. */
export type FormLinkValues = ReturnType<typeof getValuesFromContext>;

/**
 * The form counts as new when its fields are this very array, compared by identity. Returning a
 * copy would break that check, and mutating it would change the defaults for every form.
 */
export const DEFAULT_FIELDS: FormLinkFieldInput[] = [
  { name: 'name', type: FormFieldType.text, enabled: true, required: true, label: 'Name' },
  { name: 'email', type: FormFieldType.text, enabled: true, required: true, label: 'Email address' },
  { name: 'mobile', type: FormFieldType.phone, enabled: true, required: true, label: 'Mobile' },
  { name: 'message', type: FormFieldType.textArea, enabled: true, required: true, label: 'Message' },
  { name: 'country', type: FormFieldType.country, enabled: false, required: false, label: 'Country' },
];

/** The input takes no nulls, which a stored field may have. */
export function getFieldsFromContext(context: FormLinkContext | undefined): FormLinkFieldInput[] {
  // No context, null fields and an empty list all end here.
  if (!context?.fields?.length) return DEFAULT_FIELDS;
  return context.fields.map(({ name, type, enabled, required, label }) => ({
    name: name ?? '',
    type: type ?? FormFieldType.text,
    enabled: enabled ?? false,
    required: required ?? false,
    label: label ?? '',
  }));
}

/**
 * With ?? a stored '' or false is kept, and only null or undefined is replaced.
 */
export const getValuesFromContext = (context: FormLinkContext | undefined) => ({
  formType: context?.formType ?? null,
  submissionMethod: context?.submissionMethod ?? FormSubmissionMethod.sendEmail,
  emailRecipient: context?.emailRecipient ?? '',
  linkDescription: context?.linkDescription ?? '',
  confirmationMessage: context?.confirmationMessage ?? '',
  termsConditions: context?.termsConditions ?? false,
  termsConditionsLabel: context?.termsConditionsLabel ?? '',
  termsConditionsUrl: context?.termsConditionsUrl ?? '',
  fields: getFieldsFromContext(context),
});
