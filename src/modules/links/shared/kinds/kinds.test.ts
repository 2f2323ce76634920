/*
 * Pins how store URLs become link types, how types find their editor entries and how ids become
 * titles. The URL cases include near misses, because matching is case-sensitive and can succeed
 * anywhere in the string.
 */
import { getAmazonType } from './amazonLinks';
import { kebabToTitleCase } from './kebabToTitleCase';
import { getConfigByLinkType, linkTypeConfig } from './linkTypeConfig';

test.each([
  ['https://www.amazon.com/shop/maya', 'AMAZON_SHOP'],
  ['https://www.amazon.co.uk/handmade/maya', 'AMAZON_HANDMADE'],
  ['https://www.amazon.com.br/dp/B00', 'AMAZON_PRODUCT'],
  ['https://www.amazon.com/a?from=amazon.de/shop/', 'AMAZON_SHOP'],
  ['https://www.Amazon.com/shop/maya', null],
  ['https://www.amazon.org/shop/maya', null],
])('%s is %s', (url, type) => expect(getAmazonType(url)).toBe(type));

test('a type without a config entry is treated as a classic link', () => {
  expect(Object.keys(linkTypeConfig)).toHaveLength(80);
  expect(linkTypeConfig.COMMERCE_PRODUCT).toBeUndefined();
  // Compares by identity: the fallback is the very object stored under CLASSIC.
  expect(getConfigByLinkType('COMMERCE_PRODUCT')).toBe(linkTypeConfig.CLASSIC);
});

test('kebab-case ids become title case', () => {
  // Each hyphen becomes one space, so a double hyphen leaves two.
  expect(['go-fund-me', 'GO--FUND', 'été-x'].map(kebabToTitleCase)).toEqual(['Go Fund Me', 'Go  Fund', 'été X']);
});
