/*
 * Builds the validation rules of the two payment forms. Each exported function takes the currency
 * code and returns a schema, which maps the form's current values to a flat list of checks with a
 * field path, a fails flag and a message. The request schema joins title, amount and, if wanted,
 * tax rules; the tip schema uses the amount rules alone. Messages are translated whenever the
 * rules are built.
 */
import { convertToDisplayCurrencyValue, getCurrencySymbol } from '@/core/money';
import { findText } from '@/i18n/findText';
import { i18nInstance } from '@/i18n/language';
import type { FormRule, FormSchema } from '../parts/validateFormSchema';
import { MAX_PAYMENT_AMOUNT, OPTION_MAX_CHARS } from './constants';
import type { PaymentOption, PaymentValues } from './paymentValues';

type Rules = FormRule<PaymentValues>[];

const { t } = i18nInstance;

function amountRules(options: PaymentOption[], currencyCode: string | undefined): Rules {
  // An unknown or absent currency has no text of its own, so the general word stands in for it.
  const word = findText(`paymentConfig:currencyCode.${currencyCode}`) ?? t('paymentConfig:currencyCode.fallback');
  const messages = {
    required: t('paymentConfig:error.option.amount.required'),
    unclear: t('paymentConfig:error.option.amount.unclear'),
    unique: t('paymentConfig:error.option.amount.unique'),
    whole: t('paymentConfig:error.option.amount.whole', { currencyCode: word }),
    min: t('paymentConfig:error.option.amount.min'),
    max: t('paymentConfig:error.option.amount.max', {
      currencyCode: currencyCode ? getCurrencySymbol(currencyCode) : '',
      limit: convertToDisplayCurrencyValue(MAX_PAYMENT_AMOUNT, currencyCode),
    }),
  };

  // The row's position is part of the path, so a rule belongs to a place in the list and not to a
  // particular option. A null or text amount returns early with one failing rule, since the checks
  // below need a number.
  return options.flatMap(({ amount }, row) => {
    const path = `options.${row}.amount` as const;
    if (amount === null) return { path, fails: true, message: messages.required };
    if (typeof amount === 'string') return { path, fails: true, message: messages.unclear };
    // Every row of a duplicate pair fails: with amounts 500, 500 and 700, the first two are both
    // marked. Amounts are compared in minor units, while the whole-number check looks at the
    // displayed value: 1050 cents is 10.5 and fails, 1000 is 10 and passes.
    return [
      { path, fails: options.some((other, at) => at !== row && other.amount === amount), message: messages.unique },
      { path, fails: !Number.isInteger(convertToDisplayCurrencyValue(amount, currencyCode)), message: messages.whole },
      { path, fails: amount < 1, message: messages.min },
      { path, fails: amount > MAX_PAYMENT_AMOUNT, message: messages.max },
    ];
  });
}

function titleRules({ title }: PaymentOption, row: number): Rules {
  const path = `options.${row}.title` as const;
  const max = OPTION_MAX_CHARS;
  return [
    { path, fails: title.length > max, message: t('paymentConfig:error.option.title.max', { max }) },
    { path, fails: title.trim() === '', message: t('paymentConfig:error.option.title.required') },
  ];
}

/**
 * Together these accept rates above 0 and up to 100. Zero gets its own message, because it is what
 * the form holds when no rate was stored.
 */
const taxRules = (rate: number): Rules => [
  { path: 'taxRate', fails: rate < 0, message: t('paymentConfig:error.tax.min') },
  { path: 'taxRate', fails: rate > 100, message: t('paymentConfig:error.tax.max') },
  { path: 'taxRate', fails: rate === 0, message: t('paymentConfig:error.tax.required') },
];

export const requestFormSchema =
  (currencyCode?: string): FormSchema<PaymentValues> =>
  ({ options, requireTax, taxRate }) => [
    ...options.flatMap(titleRules),
    ...amountRules(options, currencyCode),
    ...(requireTax ? taxRules(taxRate) : []),
  ];

/**
 * Tip rows carry an empty title, which the title rules would reject, so only the amounts are
 * checked.
 */
export const supportMeFormSchema =
  (currencyCode?: string): FormSchema<PaymentValues> =>
  ({ options }) =>
    amountRules(options, currencyCode);
