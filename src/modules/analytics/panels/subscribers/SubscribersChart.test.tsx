/*
 * Drives the subscribers chart through the rendered app against a controllable service. Every test
 * enters through `openChart`, which sets the audience before rendering and returns the service's
 * controls, so that a test can change the answers afterwards.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { press } from '@test/userActions';

const notice = 'Enable subscriptions';

async function openChart(prepare: AppOptions['prepare']) {
  const { service } = await renderApp({ prepare });
  await navigate(HomeTabRoutes.Analytics, { activeChart: 'subscribers' });
  // Waits for the filters, so that assertions which follow without waiting look at a rendered
  // chart.
  await screen.findByRole('radio', { name: 'Phone' });
  return service.controls;
}

test('the filter changes the chart, not the totals; one without subscribers can be left again', async () => {
  await openChart(({ controls }) => controls.setAudience({ subscribers: 'oneByEmail' }));
  await press('Phone', 'radio');
  expect(await screen.findByText('No subscriber data')).toBeOnTheScreen();
  expect(screen.getByText('Subscriber CTR')).toBeOnTheScreen();
  await press('Email', 'radio');
  expect(screen.queryByText('No subscriber data')).toBeNull();
});

test('while subscriptions are off a notice leads to their settings, and is gone once they are on', async () => {
  const controls = await openChart((service) => service.controls.setAudience({ subscribers: 'off' }));
  await press(notice, 'link');
  expect(currentRoute()).toMatchObject({ name: RootRoutes.SubscribeSettings });
  // The notice still holds the old answer here; the new one arrives with the refetch on return,
  // which is why the check below waits.
  controls.setAudience({ subscribers: 'seeded' });
  await goBack();
  await waitFor(() => expect(screen.queryByText(notice)).toBeNull());
});

test('a failed query is no reason for the notice; closed, it stays away until the chart is opened again', async () => {
  await openChart(({ controls }) => {
    controls.setAudience({ subscribers: 'off' });
    controls.refuse({ operation: 'GetNotificationsSettings' });
  });
  expect(screen.queryByText(notice)).toBeNull();
  // Leaving the tab and coming back mounts the chart anew, which resets the dismissal and asks for
  // the settings again, this time with an answer.
  const reopen = async () => {
    await press('Activity', 'tab');
    await press('Subscribers', 'tab');
    await screen.findByText(notice);
  };
  await reopen();
  await press('Close');
  expect(screen.queryByText(notice)).toBeNull();
  await reopen();
});
