/*
 * Checks the saving and loading of page settings through the SEO screen, with the whole app
 * running against a test service whose requests can be refused.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { navigate, renderApp } from '@test/renderApp';
import { selectedAccount } from '@test/switchAccount';
import { enter } from '@test/userActions';

const title = () => screen.findByLabelText('Title');

test('a field is saved alone, and keeps a refused text', async () => {
  const { service, toasts } = await renderApp();
  const operation = `PUT /rest/account/${selectedAccount()?.id}`;
  const updates = () => service.controls.sent({ operation });
  await navigate(RootRoutes.SEOSetting, undefined);

  // One character over the limit of 255, so the form shows the message and sends nothing.
  await enter('Title', 'x'.repeat(256));
  expect(screen.getByText('Meta Title cannot be longer than 255 characters')).toBeOnTheScreen();
  expect(updates()).toEqual([]);

  await enter('Title', 'Pots');
  await waitFor(() => expect(updates()).toMatchObject([{ body: { account: { meta_title: 'Pots' } } }]));
  // Entering the saved text again sends nothing, which the count of two at the end confirms:
  // 'Pots' and 'Pans'.
  await enter('Title', 'Pots');
  service.controls.refuse({ operation, status: 400 });
  await enter('Title', 'Pans');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // The refused text stays in the field, so the creator doesn't have to type it again.
  expect(await title()).toHaveDisplayValue('Pans');
  expect(updates()).toHaveLength(2);
});

test('settings that fail to load are no empty form, and can be loaded again', async () => {
  const { service } = await renderApp({
    // Refused many times, so that repeated requests fail too until clearFaults ends it.
    prepare: ({ controls }) => controls.refuse({ operation: 'GetSettings', status: 500, times: 9 }),
  });
  await navigate(RootRoutes.SEOSetting, undefined);
  const retry = await screen.findByText('Try Again');
  expect(screen.queryByLabelText('Title')).toBeNull();
  service.controls.clearFaults();
  await userEvent.press(retry);
  expect(await title()).toHaveDisplayValue('Maya Okafor | Corvessa');
});
