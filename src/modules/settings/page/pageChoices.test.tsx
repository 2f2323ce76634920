/*
 * Runs the support banner and sensitive material screens in the whole app against a test service,
 * and checks which account updates are sent. openPage stores the starting fields, opens the screen
 * and returns the controls to hold, refuse and read requests. The tests then work the switch and
 * the options, and compare both the requests and what the screen shows.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { navigate, renderApp } from '@test/renderApp';
import { callerOf } from '../../../../service/testing/caller';
import { changeSettings, type SettingsFields } from './settingsFields';

/** Opens a settings page of an account that has these fields. */
async function openPage(route: 'SupportBanner' | 'SensitiveMaterial', fields: SettingsFields = {}) {
  // Set during preparation, because the path needs the account's id from the started service.
  let operation = '';
  const { service, toasts } = await renderApp({
    prepare: async (started) => {
      const caller = callerOf(started, 'maya@example.com');
      const path = `/account/${(await caller.account()).id}`;
      await caller.rest('PUT', path, { account: fields });
      operation = `PUT /rest${path}`;
    },
  });
  await navigate(RootRoutes[route], undefined);
  // The form mounts once the settings have loaded, so the switch shows that the page is ready.
  await screen.findByRole('switch');
  // The setup sends its PUT to the same path, so requests up to this point are left out of
  // updates().
  const before = service.controls.sent({ operation }).length;
  return {
    controls: service.controls,
    operation,
    toasts,
    // A function, so that each attempt of waitFor reads the requests afresh.
    updates: () =>
      service.controls
        .sent({ operation })
        .slice(before)
        .map(({ body }) => body),
  };
}

const turn = (isOn: boolean) => fireEvent(screen.getByRole('switch'), 'valueChange', isOn);
/**
 * The accessible label goes on after the given text, hence the space. The text becomes part of a
 * pattern, so special characters need escaping, as in '25\\+'. Gives null if the option isn't
 * offered, whereas choose fails.
 */
const option = (label: string) => screen.queryByLabelText(new RegExp(`^${label} `));
const choose = (label: string) => fireEvent.press(screen.getByLabelText(new RegExp(`^${label} `)));
const update = (account: SettingsFields) => ({ account });

test('the support banner keeps its cause, and offers a retired one only while it is stored', async () => {
  const { controls, operation, toasts, updates } = await openPage('SupportBanner', {
    donations_active: true,
    cause_banner: 'ANTIWAR',
  });
  expect(option('#StandWithUkraine')).toBeChecked();
  expect(screen.getByText('War is never the answer.')).toBeOnTheScreen();
  // As if the settings had been changed elsewhere, and read again.
  changeSettings(ApolloClientInstance.cache, { cause_banner: 'UNKNOWN_TO_THIS_VERSION' });
  // A cause that CrisisTypes lacks has no preview, and the screen has to survive it.
  await waitFor(() => expect(screen.queryByText(/Your banner will link to this/)).toBeNull());
  changeSettings(ApolloClientInstance.cache, { cause_banner: 'ANTIWAR' });
  await screen.findByText('War is never the answer.');

  await turn(false);
  await turn(true);
  await waitFor(() =>
    expect(updates()).toEqual([
      update({ donations_active: false, cause_banner: 'ANTIWAR' }),
      update({ donations_active: true, cause_banner: 'ANTIWAR' }),
    ]),
  );

  // A cause that is refused isn't stored by the next change either.
  controls.hold({ operation });
  // The refusal meets 'Pride', the first request in the queue, while both turns of the switch wait
  // behind it. They read the cause from the cache just before they are sent, when the refused one
  // has been undone, so they carry 'ANTIWAR' and not 'PRIDE_2023'.
  controls.refuse({ operation, status: 400 });
  await choose('Pride');
  await turn(false);
  await turn(true);
  controls.release();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await waitFor(() => expect(updates().at(-1)).toEqual(update({ donations_active: true, cause_banner: 'ANTIWAR' })));
  expect(option('#StandWithUkraine')).toBeChecked();

  await choose('Pride');
  await choose('Los Angeles Fire Relief');
  // Only the last update is compared, so it doesn't matter here whether 'Pride' was sent as well.
  await waitFor(() => expect(updates().at(-1)).toEqual(update({ cause_banner: 'LA_FIRES' })));
  expect(option('#StandWithUkraine')).toBeNull();
  expect(screen.getByText('Supporting Los Angeles Fire Relief')).toBeOnTheScreen();
});

test('a support banner without a cause stands against racism', async () => {
  const { updates } = await openPage('SupportBanner');
  await turn(true);
  // The cause comes from DEFAULT_CAUSE, which withStoredFields adds when none is stored.
  await waitFor(() => expect(updates()).toEqual([update({ donations_active: true, cause_banner: 'BLM' })]));
  expect(screen.getByText('Racism is an international emergency.')).toBeOnTheScreen();
});

test('of several quick warnings the last is stored, and the switch follows it', async () => {
  const { controls, operation, toasts, updates } = await openPage('SensitiveMaterial', {
    content_warning: 'moderated',
  });
  expect(screen.getByRole('switch')).toBeChecked();
  // 'moderated' counts as a warning, so the switch is on, but none of the options stands for it.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();

  controls.hold({ operation });
  const [, older, oldest] = screen.getAllByRole('radio');
  await fireEvent.press(older!);
  expect(await screen.findByText('Saving...')).toBeOnTheScreen();
  await fireEvent.press(oldest!);
  controls.release();
  await waitFor(() => expect(screen.queryByText('Saving...')).toBeNull());
  expect(updates().at(-1)).toEqual(update({ content_warning: 'twentyFivePlus' }));
  expect(option('25\\+')).toBeChecked();

  controls.refuse({ operation, status: 400 });
  await turn(false);
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // The refused change is undone, which brings back both the switch and the option saved before.
  expect(screen.getByRole('switch')).toBeChecked();
  expect(option('25\\+')).toBeChecked();
});
