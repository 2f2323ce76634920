/*
 * Checks the totals in two ways: a table runs `lifetimeValues` on single fields and compares the
 * texts, and a rendered card goes through a refused load and a retry. The table needs no rendering
 * or service, so the edge cases of formatting belong there.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useUserStore } from '@/core/user/UserStore';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { LifetimeAnalyticsOverview } from './LifetimeAnalyticsOverview';
import { lifetimeValues, type Lifetime } from './lifetimeValues';

const total = (count: number | null) => ({ __typename: 'AnalyticsCount', total: count }) as const;
/**
 * Amounts are in minor units: 1050 in EUR is expected as €10.50.
 */
const payment = (revenueNet: number | null, currency: string | null) =>
  ({ __typename: 'LifetimePayments', transactions: 1, revenueGross: 0, revenueNet, currency }) as const;

// Each row names only the fields it is about. `toMatchObject` compares just the listed texts, so
// an undefined that matters has to be written out.
test.each<[values: Partial<Lifetime>, texts: Partial<ReturnType<typeof lifetimeValues>>]>([
  [
    { views: total(12_345), clicks: total(0), subscribers: total(0) },
    { views: '12.35k', clicks: '0', subscribers: '0' },
  ],
  [
    { views: total(null), clicks: null, subscribers: total(-1) },
    { views: undefined, clicks: undefined, subscribers: undefined },
  ],
  [
    { clickThroughRate: 0.5122, timeToClick: 12 },
    { ctr: '51.22%', avgTimeToClick: '12 sec' },
  ],
  [
    { clickThroughRate: 0, timeToClick: 0 },
    { ctr: undefined, avgTimeToClick: undefined },
  ],
  [{ payments: null }, { revenue: '-' }],
  [{ payments: [] }, { revenue: '-' }],
  [{ payments: [payment(1050, 'EUR')] }, { revenue: '€10.50' }],
  [{ payments: [payment(null, null)] }, { revenue: '$0' }],
  [{ payments: [payment(1050, 'EUR'), payment(900, 'USD')] }, { revenue: undefined }],
])('%j is shown as %j', (values, texts) => {
  const none = {
    views: null,
    clicks: null,
    subscribers: null,
    clickThroughRate: null,
    timeToClick: null,
    payments: null,
  };
  expect(lifetimeValues({ __typename: 'LifetimeAnalytics', ...none, ...values })).toMatchObject(texts);
});

/**
 * Renders nothing until the store has a selected account, since the overview needs an id.
 */
function Card() {
  const id = useUserStore((state) => state.user?.selectedAccount?.id);
  return id !== undefined && <LifetimeAnalyticsOverview id={id} />;
}

test('a failed load shows the error in place of the totals, until a retry succeeds', async () => {
  const { service } = await startSignedIn();
  // Must come before the render, because the query starts when the card mounts.
  service.controls.refuse({ operation: 'GetAccountLifetime' });
  await render(<Card />, { wrapper: SignedIn });
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  expect(screen.queryByText('N/A')).toBeNull();
  await fireEvent.press(retry);
  // Matches any amount in euros, so the test doesn't depend on the exact revenue the service
  // returns.
  expect(await screen.findByText(/^€/)).toBeOnTheScreen();
});
