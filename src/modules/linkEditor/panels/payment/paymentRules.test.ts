/*
 * Checks the number notations together with the form rules, without drawing anything. A text is
 * parsed as a field would do it, the result is put into values that are otherwise valid, and the
 * schema judges them. A case then expects either the number or the message, so one column covers
 * both outcomes.
 */
import { validateFormSchema } from '../parts/validateFormSchema';
import { amountNotation, taxRateNotation } from './numberText';
import { requestFormSchema, supportMeFormSchema } from './paymentSchemas';
import type { PaymentValues } from './paymentValues';

/**
 * A rate of 0 is fine here because requireTax is not set.
 */
const valid: PaymentValues = {
  options: [{ amount: 1000, title: 'A song' }],
  descriptionMessage: '',
  successMessage: '',
  taxRate: 0,
};

const REQUIRED = 'Please set an amount.';
const UNCLEAR = 'Please enter the amount as a number.';
const ABOVE_ZERO = 'Please enter an amount higher than zero.';
const UNIQUE = 'Please enter unique amounts.';
const whole = (word: string) => `Please enter an amount in whole ${word}.`;
const below = (limit: string) => `Please enter an amount lower than ${limit}.`;

// "10.5" is exactly 1050 cents and is refused because only whole dollars are allowed. "9.9999"
// would round to 1000, which shows as 10 and not as typed, so it is kept as a fraction and refused
// as well. Without a currency, amounts are held with two decimals, and the limit has no symbol.
test.each<[currency: string | undefined, text: string, sentOrMessage: number | string]>([
  ['USD', '10', 1000],
  ['USD', '1', 100],
  ['USD', '9999', 999_900],
  ['USD', '10.', 1000],
  ['EUR', ' 10,00 €', 1000],
  ['USD', '1,500', 150_000],
  ['EUR', '1.500,00', 150_000],
  ['EUR', '1 500', 150_000],
  ['CHF', "1'500", 150_000],
  ['JPY', '1,00,000', 100_000],
  ['JPY', '750', 750],
  ['JPY', '120,000', 120_000],
  ['HUF', '999900', 999_900],
  [undefined, '10', 1000],
  ['USD', '10.5', whole('dollars')],
  ['GBP', '10,5', whole('pounds')],
  ['EUR', ',5', whole('numbers')],
  ['USD', '1,500.25', whole('dollars')],
  ['USD', '9.9999', whole('dollars')],
  ['JPY', '10.5', whole('numbers')],
  ['USD', '0', ABOVE_ZERO],
  ['USD', '-5.5', ABOVE_ZERO],
  ['USD', '10000', below('$9999')],
  ['JPY', '999901', below('¥999900')],
  [undefined, '10000', below('9999')],
  ['USD', '', REQUIRED],
  ['USD', ' ', REQUIRED],
  ['USD', 'ten', UNCLEAR],
  ['USD', '1,50,0', UNCLEAR],
])('in %s the amount "%s" gives %s', (currency, text, expected) => {
  const amount = amountNotation(currency).parse(text);
  // The tip rules accept an empty title, so the amount alone decides the result.
  const messages = validateFormSchema(supportMeFormSchema(currency))({ ...valid, options: [{ amount, title: '' }] });
  expect(Object.values(messages)[0] ?? amount).toBe(expected);
});

// Cents can't be entered under the rules above, but a stored 1999 must still show and read back as
// the same number. 10.05 has no exact binary form and has to come back as exactly 1005.
test.each<[currency: string, stored: number, text: string]>([
  ['USD', 1000, '10'],
  ['USD', 1999, '19.99'],
  ['USD', 1005, '10.05'],
  ['TWD', 1050, '1050'],
])('in %s a stored %i shows as "%s", and reads back unchanged', (currency, stored, text) => {
  const { format, parse } = amountNotation(currency);
  expect([format(stored), parse(text)]).toEqual([text, stored]);
});

const rows = (...amounts: (number | null)[]) => ({ options: amounts.map((amount) => ({ amount, title: 'A song' })) });
const titled = (title: string) => ({ options: [{ amount: 1000, title }] });

// Both rows with 500 get the message, and the 700 between them gets none. Empty rows and zeros are
// equal to each other too, but their own message comes before the one about unique amounts.
test.each<[string, Partial<PaymentValues>, object]>([
  ['equal amounts', rows(500, 700, 500), { 'options.0.amount': UNIQUE, 'options.2.amount': UNIQUE }],
  ['two empty rows', rows(null, null), { 'options.0.amount': REQUIRED, 'options.1.amount': REQUIRED }],
  ['two zeros', rows(0, 0), { 'options.0.amount': ABOVE_ZERO, 'options.1.amount': ABOVE_ZERO }],
  ['the longest title', titled('x'.repeat(140)), {}],
  ['a longer one', titled('x'.repeat(141)), { 'options.0.title': 'Request cannot be more than 140 characters.' }],
  ['a blank title', titled(' '), { 'options.0.title': 'Please include a request for this amount.' }],
  ['any rate without tax', { requireTax: false, taxRate: 101 }, {}],
])('a request with %s', (_, values, messages) => {
  // Compares the whole object, so a message on any other field fails the case too.
  expect(validateFormSchema(requestFormSchema('USD'))({ ...valid, ...values })).toEqual(messages);
});

// An empty text is parsed as 0, so it gets the same message as a typed "0". The limit of 100 is
// itself allowed.
test.each<[text: string, sentOrMessage: number | string]>([
  ['8,25', 8.25],
  ['8.875', 8.875],
  ['100', 100],
  ['101', 'Tax rate cannot be more than 100%.'],
  ['-1', 'Tax rate cannot be less than 0%.'],
  ['0', 'Please set a tax rate.'],
  ['', 'Please set a tax rate.'],
])('the tax rate "%s" gives %s', (text, expected) => {
  const taxRate = taxRateNotation.parse(text);
  const messages = validateFormSchema(requestFormSchema('USD'))({ ...valid, requireTax: true, taxRate });
  expect(messages.taxRate ?? taxRate).toBe(expected);
});
