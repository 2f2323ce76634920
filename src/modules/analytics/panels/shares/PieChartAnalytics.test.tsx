/*
 * Runs the referrer panel for a signed-in user, from the loaded response to the pills. It follows
 * one referrer with clicks but no views through the pie of each metric and the list.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { useUserStore } from '@/core/user/UserStore';
import { musician } from '@test/creators';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { press } from '@test/userActions';
import { charts } from '../../charts';
import { defaultDateRange } from '../../range/analyticsRange';

const TopReferrers = charts['top-referrers'];

function Panel() {
  const account = useUserStore((state) => state.user?.selectedAccount);
  // State keeps the same range array for all renders, where a plain call would make a new one each
  // time.
  const [range] = useState(defaultDateRange);
  if (!account) return null;
  return <TopReferrers chartType="top-referrers" accountId={account.id} timezone="UTC" range={range} />;
}

/**
 * Looks the legend up anew on each call, because the pie is removed and drawn again during the
 * test. Searching within it keeps other texts out.
 */
const legend = () => within(screen.getByTestId('PieChartLegend'));

test('a referrer without views is missing in their pie, but not in that of the clicks or in the list', async () => {
  await startSignedIn(musician);
  await render(
    <NavigationContainer>
      <Panel />
    </NavigationContainer>,
    { wrapper: SignedIn },
  );
  await screen.findByText(/^Instagram: \d+$/);
  expect(legend().queryByText(/Newsletter/)).toBeNull();
  await press('Clicks', 'radio');
  expect(legend().getByText(/^Newsletter: \d+$/)).toBeOnTheScreen();

  await press('List', 'radio');
  expect(screen.queryByTestId('PieChart')).toBeNull();
  expect(screen.getByText('1. Instagram')).toBeOnTheScreen();
  expect(screen.getByText(/^\d+\. Newsletter$/)).toBeOnTheScreen();

  // The chosen metric is kept.
  await press('Chart', 'radio');
  // The pie was gone while the list was shown, so the metric must be held by the panel around it.
  expect(legend().getByText(/^Newsletter: \d+$/)).toBeOnTheScreen();
});
