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
])('%s is %s', (address, type) => expect(getAmazonType(address)).toBe(type));

test('a kind without a row is treated as a plain link', () => {
  expect(Object.keys(linkTypeConfig)).toHaveLength(80);
  expect(linkTypeConfig.COMMERCE_PRODUCT).toBeUndefined();
  expect(getConfigByLinkType('COMMERCE_PRODUCT')).toBe(linkTypeConfig.CLASSIC);
});

test('identifiers become words', () => {
  expect(['go-fund-me', 'GO--FUND', 'été-x'].map(kebabToTitleCase)).toEqual(['Go Fund Me', 'Go  Fund', 'été X']);
});
