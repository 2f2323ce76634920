/*
 * Checks `validateUrl` against a table of texts, each with the exact URL or undefined that it must
 * give, including trimmed input, added schemes, dropped ports, and refused credentials and hosts
 * without a dot.
 */
import { validateUrl } from './validateUrl';

test.each([
  ['https://mugs.example/blue?size=2#photos', 'https://mugs.example/blue?size=2#photos'],
  [' mugs.example/blue\n', 'https://mugs.example/blue'],
  ['HTTP://mugs.example:8080/@maya', 'http://mugs.example/@maya'],
  ['mugs.example:8080', 'https://mugs.example/'],
  ['', undefined],
  ['mugs', undefined],
  ['blue mugs.example', undefined],
  // Something to search for, not an IP address.
  ['3.5', undefined],
  ['mailto:maya@mugs.example', undefined],
  ['maya:secret@mugs.example', undefined],
  ['ftp://mugs.example', undefined],
])('"%s" is the URL %s', (text, url) => {
  expect(validateUrl(text)).toBe(url);
});
