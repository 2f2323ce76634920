/*
 * Tests the rules behind a link app's form without rendering a component: the messages of fields
 * next to the validity of the whole link, the grouping of elements into forms, the wording of file
 * limits and names, and the ids of list rows. Most tests are tables that pair an input with its
 * expected result. The `element` helper gives its elements the id `a`, which is why values are
 * passed as `{ a: value }`.
 */
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { i18nInstance } from '@/i18n/language';
import { convertElements } from '@/modules/links/shared/linkApps/elements';
import type { LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { isExtensionLinkDataValid } from '@/modules/links/shared/linkApps/validation';
import { buildForms } from './buildForms';
import { describeFileLimit, parseFileName, readFiles } from './files/fileRules';
import { validateFields } from './formRules';
import { readRows, summarize } from './list/listRules';

const element = (inputType: string, fields?: Partial<LinkAppSettingsElement>) => ({ id: 'a', inputType, ...fields });

describe('validation', () => {
  const required = { required: true };
  const badUrl = 'URL is not valid. Please make sure it starts with either http: or https:';

  // The last two columns can disagree: a text below its minimum length gets a message but leaves
  // the link valid, while a missing required file gets none but makes it invalid. Where a value
  // breaks two rules, the first one checked wins: `1a2` is longer than 2 and also fails the digits
  // pattern, and the length is reported. The number 12 passes `maxLength: 1` because only strings
  // have a length here.
  test.each([
    // The input type, its validation and the value; then the form's message, and whether the link is valid.
    ['text', required, '', 'Required', false],
    ['number', required, 0, 'Required', false],
    ['number', required, '0', undefined, true],
    ['switch', required, false, 'Required', false],
    ['text', { minLength: 5 }, 'abc', 'Minimum length is 5', true],
    ['text', { minLength: 5, pattern: 'x' }, '', undefined, true],
    ['textarea', { maxLength: 2, pattern: '^\\d+$' }, '1a2', 'Maximum length is 2', false],
    ['text', { pattern: '^\\d+$' }, '1a2', 'Does not match pattern', false],
    ['text', { pattern: '\\d' }, 'a1b', undefined, true],
    ['number', { pattern: 'x', maxLength: 1 }, 12, undefined, true],
    ['url', undefined, 'example.com', badUrl, false],
    ['url', undefined, 'HTTPS://example.com', badUrl, false],
    ['url', undefined, 'http:anything', undefined, true],
    ['url', undefined, '', undefined, true],
    ['url', { pattern: '\\.org$' }, 'example.com', 'Does not match pattern', false],
    ['file', required, '', undefined, false],
    ['file', required, [], undefined, true],
    ['array', required, undefined, undefined, false],
  ])('%s with %j holding %j', (inputType, validation, value, message, isValid) => {
    const fields = [element(inputType, { validation })];
    expect(validateFields(fields, { a: value })).toEqual({ a: message });
    expect(isExtensionLinkDataValid({ a: value }, fields)).toBe(isValid);
    // With `LINK_OFF` each of these values has to pass, even those that are invalid in the line
    // above.
    expect(isExtensionLinkDataValid({ a: value, embedOption: 'LINK_OFF' }, fields)).toBe(true);
  });

  test('a pattern that is no regular expression is ignored, and reported once', () => {
    const captureError = jest.spyOn(CrashReporting, 'captureError').mockImplementation();
    // `toEqual` ignores undefined properties, so `{}` matches a result in which `a` has no
    // message.
    expect(validateFields([element('text', { validation: { pattern: '(' } })], { a: 'x' })).toEqual({});
    // `validateFields` runs all rules of a field before it looks for the first message, so the
    // single report holds for the whole set of rules.
    expect(captureError).toHaveBeenCalledTimes(1);
  });
});

test('a link behaviour becomes the embed option, in a form between the others', () => {
  const linkBehaviorLabels = { linkOffLabel: 'Link', embedLabel: 'Embed' };
  const fields = convertElements([
    element('linkBehavior', { linkBehaviorLabels }),
    element('text', { defaultValue: 'x' }),
  ]);
  const options = [
    { value: 'LINK_OFF', label: 'Link' },
    { value: 'EMBED_EVERYTHING', label: 'Embed' },
  ];
  // `toMatchObject` tolerates extra properties but not extra array entries, so exactly three forms
  // are expected, the first of them empty. The stored null for `a` gives way to the default `x`.
  expect(buildForms({ a: null }, fields)).toMatchObject([
    { fields: [] },
    { fields: [{ id: 'embedOption', defaultValue: 'LINK_OFF', options }] },
    { fields: [{ id: 'a' }], initialValues: { a: 'x' } },
  ]);
});

describe('files', () => {
  // A missing `accept` counts as documents, with a limit of 1, but an empty one counts as images,
  // with 10, because `every` is true for an empty list. A single type that is no image makes it
  // files. The limit 3 has a word, while 25 falls back to digits.
  test.each([
    [{}, 'Add up to 1 files'],
    [{ accept: [] }, 'Add up to 10 images'],
    [{ accept: ['image/png', 'application/pdf'], validation: { max: 4 } }, 'Add up to 4 files'],
    [{ label: 'Up to (:max)', validation: { max: 3 } }, 'Up to three'],
    [{ label: 'Up to (:max)', validation: { max: 25 } }, 'Up to 25'],
  ])('%j is described as "%s"', (fields, text) => {
    expect(describeFileLimit(element('file', fields), i18nInstance.t)).toBe(text);
  });

  test('a value of the other form is still read', () => {
    expect(readFiles('x', element('file', { multiple: true }))).toEqual(['x']);
    expect(readFiles(['x', 'y'], element('file'))).toEqual(['x']);
  });

  // Only the part up to the first underscore is dropped, so `price_list` keeps its own. `%.p` is
  // no valid escape, so decoding throws and the name is returned undecoded.
  test.each([
    ['https://example.com/1_price_list%202.pdf', 'price_list 2.pdf'],
    ['https://example.com/1_100%.pdf', '100%.pdf'],
  ])('%s is named "%s"', (url, name) => expect(parseFileName(url)).toBe(name));
});

describe('lists', () => {
  // In a replacement string `$&` would insert the matched slot; `summarize` passes a function, so
  // it stays literal. `replace` fills only the first `{{a}}`, and `{{b}}` stays because the item
  // has no such key.
  test.each([
    ['{{a}}, {{b}} {{a}}', '$&, {{b}} {{a}}'],
    [undefined, '{"a":"$&"}'],
  ])('the format %j gives %j', (format, summary) => expect(summarize({ a: '$&' }, format)).toBe(summary));

  // The known rows a, b and c have the ids 0, 1 and 2. In `axc` the x equals none of them and
  // takes the 1 that b leaves over. In `xabc` nothing is left over, so x gets the next free id, 3.
  test.each([
    ['a move', 'cab', [2, 0, 1]],
    ['an edit', 'axc', [0, 1, 2]],
    ['a removal', 'xabc', [3, 0, 1, 2]],
  ])('rows keep their ids when %s is rolled back', (_, restored, ids) => {
    const list = (names: string) => JSON.stringify(names.split('').map((name) => ({ name })));
    expect(readRows(list(restored), readRows(list('abc'), [])).map(({ id }) => id)).toEqual(ids);
  });
});
