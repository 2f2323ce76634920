/*
 * Renders a product card on the full stage for a table of field overrides, and checks which texts
 * appear and which stay away. The cases cover prices, click counts, commissions and moderation
 * notices.
 */
import '@shopify/flash-list/jestSetup';
import { render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { ProductFragment } from '@/api/generated/types';
import { CardStage } from './CardStage';
import { ProductCard } from './ProductCard';
import { sampleProduct } from './sampleRecords';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const clicks = (count: number) => ({ __typename: 'AnalyticsInsights', clicks: count, views: null }) as const;

/**
 * Amounts are in the currency's smallest unit: 1900 shows as $19.00, while 4800 yen, which has no
 * smaller unit, shows as ¥4,800. A sale price of 0 is a real price and shows as $0.00.
 */
const cases: [values: Partial<ProductFragment>, texts: string[], hidden?: RegExp][] = [
  [{}, ['$24.00', '1.5k Clicks'], /commission/],
  [{ analytics: clicks(1), salePrice: 1900 }, ['$19.00', '$24.00', '1 Click']],
  [{ analytics: null, price: null, salePrice: 0 }, ['$0.00', '0 Clicks']],
  [{ currency: 'JPY', price: 4800, commissionType: 'PERCENT', commissionAmount: 7.5 }, ['¥4,800', '7.5% commission']],
  [{ commissionType: 'FIXED', commissionAmount: 300, commissionCurrency: 'USD' }, ['$3.00 commission']],
  [{ comoAction: 'WALL' }, ['Sensitive Content'], /Unsafe/],
  [{ comoAction: 'BAN' }, ['here.'], /Sensitive/],
];

// The default pattern matches only an empty text, so a case without its own pattern checks that no
// blank text is rendered.
test.each(cases)('a product with %j shows %j', async (values, texts, hidden = /^$/) => {
  await render(
    <GestureHandlerRootView>
      <CardStage cards={{ product: <ProductCard product={sampleProduct(values)} isLocked={false} /> }} />
    </GestureHandlerRootView>,
  );
  texts.forEach((text) => expect(screen.getByText(text)).toBeOnTheScreen());
  expect(screen.queryByText(hidden)).toBeNull();
});
