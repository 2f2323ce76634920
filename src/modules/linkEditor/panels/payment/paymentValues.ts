import type { CommercePayLinkContextInput, RequestLinkContextInput } from '@/api/generated/types';
import type { Link } from '@/modules/links/shared/Link';
import { DEFAULT_OPTIONS, DEFAULT_PRESET_AMOUNTS } from './constants';

export type PaymentContext = Extract<Link['context'], { __typename: 'RequestLinkContext' | 'CommercePayLinkContext' }>;

/** A tip's rows have no titles. */
export type PaymentOption = {
  /** In minor units; null while its field is empty. A text that can't be read as an amount stays as it was entered. */
  amount: number | string | null;
  title: string;
};

export type PaymentSetting = 'requireDetails' | 'requireTax' | 'allowCustomAmount' | 'allowNote' | 'helpCoverFees';

/** The form of both kinds of link. A setting that was never chosen is sent back as it came: null or absent. */
export type PaymentValues = Partial<Record<PaymentSetting, boolean | null>> & {
  serviceIntegrationId?: string;
  options: PaymentOption[];
  descriptionMessage: string;
  successMessage: string;
  taxRate: number;
};

export const asPaymentContext = (context: Link['context']): PaymentContext | undefined =>
  context?.__typename === 'RequestLinkContext' || context?.__typename === 'CommercePayLinkContext'
    ? context
    : undefined;

const untitled = (amount: number): PaymentOption => ({ amount, title: '' });

export const DEFAULT_TIP_OPTIONS = DEFAULT_PRESET_AMOUNTS.map(untitled);

export function getOptionsFromContext(
  context: PaymentContext | undefined,
  defaults: PaymentOption[] = DEFAULT_OPTIONS,
) {
  const options =
    context?.__typename === 'RequestLinkContext'
      ? context.options?.map(({ amount, title }) => ({ amount, title: title ?? '' }))
      : context?.presetAmounts?.map(untitled);
  return options?.length ? options : defaults;
}

/** The service never returns `helpCoverFees`, so the form starts without it. */
export const getValuesFromContext = (
  context: PaymentContext | undefined,
  defaults: PaymentOption[],
): PaymentValues => ({
  options: getOptionsFromContext(context, defaults),
  descriptionMessage: context?.descriptionMessage ?? '',
  successMessage: context?.successMessage ?? '',
  ...(context?.__typename === 'RequestLinkContext'
    ? { requireDetails: context.requireDetails, requireTax: context.requireTax, taxRate: context.taxRate ?? 0 }
    : { allowCustomAmount: context?.allowCustomAmount, allowNote: context?.allowNote, taxRate: 0 }),
});

const sharedInput = ({ serviceIntegrationId, descriptionMessage, successMessage, helpCoverFees }: PaymentValues) => ({
  serviceIntegrationId,
  descriptionMessage,
  successMessage,
  helpCoverFees,
});

/** Validation lets no row without an amount through; this tells the compiler. */
const pricedOptions = ({ options }: PaymentValues) =>
  options.flatMap(({ title, amount }) => (typeof amount === 'number' ? { title, amount } : []));

export const toRequestInput = (values: PaymentValues): RequestLinkContextInput => ({
  ...sharedInput(values),
  options: pricedOptions(values),
  requireDetails: values.requireDetails,
  requireTax: values.requireTax,
  taxRate: values.taxRate,
});

export const toTipInput = (values: PaymentValues): CommercePayLinkContextInput => ({
  ...sharedInput(values),
  presetAmounts: pricedOptions(values).map(({ amount }) => amount),
  allowCustomAmount: values.allowCustomAmount,
  allowNote: values.allowNote,
});
