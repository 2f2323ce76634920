import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { changeLanguage } from '@/i18n/language';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { navigate, renderApp } from '@test/renderApp';
import { selectedAccount } from '@test/switchAccount';

beforeAll(() => changeLanguage('en'));

const title = () => screen.findByLabelText('Title');

async function enter(text: string) {
  await fireEvent.changeText(await title(), text);
  await fireEvent(await title(), 'blur');
}

test('a field is saved alone, and keeps a refused text', async () => {
  const { service, toasts } = await renderApp();
  const operation = `PUT /rest/account/${selectedAccount()?.id}`;
  const updates = () => service.controls.sent({ operation });
  await navigate(RootRoutes.SEOSetting, undefined);

  await enter('x'.repeat(256));
  expect(screen.getByText('Meta Title cannot be longer than 255 characters')).toBeOnTheScreen();
  expect(updates()).toEqual([]);

  await enter('Pots');
  await waitFor(() => expect(updates()).toMatchObject([{ body: { account: { meta_title: 'Pots' } } }]));
  await enter('Pots');
  service.controls.refuse({ operation, status: 400 });
  await enter('Pans');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(await title()).toHaveDisplayValue('Pans');
  expect(updates()).toHaveLength(2);
});

test('settings that fail to load are no empty form, and can be loaded again', async () => {
  const { service } = await renderApp({
    prepare: ({ controls }) => controls.refuse({ operation: 'GetSettings', status: 500, times: 9 }),
  });
  await navigate(RootRoutes.SEOSetting, undefined);
  const retry = await screen.findByText('Try Again');
  expect(screen.queryByLabelText('Title')).toBeNull();
  service.controls.clearFaults();
  await userEvent.press(retry);
  expect(await title()).toHaveDisplayValue('Maya Okafor | Corvessa');
});
