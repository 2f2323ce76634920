/*
 * Checks the text rules for terms links, webhooks and spreadsheet keys with tables of examples,
 * without rendering or requests.
 */
import { DEFAULT_ORIGIN } from '../../../../service/settings';
import { extractSpreadsheetKey, isTermsUrl, isWebhookOf } from './signUpUrls';

test.each([
  ['https://shop.maya-makes.example/Terms?lang=pt#top', true],
  ['maya.example/@terms', true],
  ['maya.example:8080', true],
  ['javascript:alert(1)', false],
  ['javascript://maya.example/%0aalert(1)', false],
  ['mailto:maya@maya.example', false],
  ['maya@maya.example', false],
  ['ftp://maya.example', false],
  ['my terms', false],
])('"%s" is a URL of terms: %s', (text, isValid) => {
  expect(isTermsUrl(text)).toBe(isValid);
});

test.each([
  ['https://hooks.zapier.com/hooks/catch/1/abc/', true],
  ['http://hooks.zapier.com/hooks/catch/1/abc/', false],
  ['https://hooks.zapier.com.evil.example/hooks', false],
  ['https://hooks.zapier.com@evil.example/hooks', false],
  ['https://evil.example/?https://hooks.zapier.com/', false],
  ['https://hooks-zapier.com/hooks', false],
  [`${DEFAULT_ORIGIN}/hooks/200`, false],
])('"%s" is a webhook of the configured host: %s', (text, isValid) => {
  expect(isWebhookOf('hooks.zapier.com', text)).toBe(isValid);
});

test('the local service stands in for Zapier, without https', () => {
  expect(isWebhookOf(DEFAULT_ORIGIN, `${DEFAULT_ORIGIN}/hooks/200`)).toBe(true);
});

// A bare key gives empty text, because the pattern needs "/spreadsheets/d/" before it.
test.each([
  ['https://docs.google.com/spreadsheets/d/1a-B_2/edit#gid=0', '1a-B_2'],
  ['1a-B_2', ''],
])('the key in "%s" is "%s"', (text, key) => {
  expect(extractSpreadsheetKey(text)).toBe(key);
});
