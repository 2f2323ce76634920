/*
 * Renders the sign-up chart with fixed data and checks how its two groups of pills affect each
 * other. One test walks through a new range, an empty channel and the way back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { PropsWithChildren } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { MailingListIntegrationsChart } from './MailingListIntegrationsChart';

/**
 * Both email days lie in one week, so the weekly bar shows 2 + 3 = 5. The zero makes SMS an empty
 * channel although it has a point.
 */
const signups = {
  __typename: 'SignupsAnalytics' as const,
  interval: null,
  emailSignups: [
    { __typename: 'SignupsPoint' as const, date: '2024-03-04', total: 2 },
    { __typename: 'SignupsPoint' as const, date: '2024-03-05', total: 3 },
  ],
  smsSignups: [{ __typename: 'SignupsPoint' as const, date: '2024-03-04', total: 0 }],
};
const Providers = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <GestureHandlerRootView>{children}</GestureHandlerRootView>
  </NavigationContainer>
);
/**
 * Each call builds a new range array, which the chart takes for another range.
 */
const panel = (days: number) => (
  <MailingListIntegrationsChart
    analytics={{ __typename: 'AccountAnalytics', signups }}
    range={[dayjs().subtract(days, 'day').toDate(), new Date()]}
    request={{ chartType: 'mailing-list-integrations', isLoading: false, hasFailed: false, onRetry: () => undefined }}
  />
);
const pill = (name: string) => screen.getByRole('radio', { name });

test('another range starts with its days again; an empty channel can be left again', async () => {
  const { rerender } = await render(panel(20), { wrapper: Providers });
  await fireEvent.press(pill('Weekly'));
  expect(screen.getByText('Sign ups: 5')).toBeOnTheScreen();
  // Weeks are offered for 25 days as well, so the return to days comes from the new range and not
  // from a missing pill.
  await rerender(panel(25));
  expect(pill('Daily')).toBeChecked();

  await fireEvent.press(pill('SMS'));
  expect(screen.getByText('No SMS data')).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { name: 'Daily' })).toBeNull();
  await fireEvent.press(pill('Email'));
  expect(screen.getByText('Sign ups: 2')).toBeOnTheScreen();
});
