/*
 * Tests renaming and deleting a connection from the settings tab, against a fake service. In both
 * tests an attempt fails first and leaves the dialog open with a toast, and a repeated one
 * succeeds and changes the list. Toasts add up during a test, so their number tells which attempt
 * has been answered.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { musician } from '@test/creators';
import { navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';

/** The musician has three connections: Instagram for business, one through Facebook, and an expired TikTok. */
async function openDialog() {
  const app = await renderApp({ user: musician, flags: { mobile_social_management: true } });
  await navigate(HomeTabRoutes.Settings, undefined);
  // Finds the card by the start of its label, which goes on with the name of the account.
  await press(/^TikTok/);
  await screen.findByText('Modify TikTok Connection');
  return { controls: app.service.controls, toasts: app.toasts };
}

test('a new name shows in the list once it is accepted; a refused one stays in the dialog', async () => {
  const { controls, toasts } = await openDialog();
  const field = () => screen.findByPlaceholderText('Enter Display Name');
  // Pressed with the field still empty, which fails without any refusal being set up.
  await press('Update Integration Name');
  const message = "Oops! We couldn't update your TikTok display name. Please try again later.";
  await waitFor(() => expect(toasts).toMatchObject([{ message }]));

  await fireEvent.changeText(await field(), 'The band');
  controls.refuse({ operation: 'UpdateSocialIntegration', status: 422 });
  await press('Update Integration Name');
  await waitFor(() => expect(toasts).toHaveLength(2));
  expect(await field()).toHaveDisplayValue('The band');

  // The name isn't typed again: the dialog has to have kept it.
  await press('Update Integration Name');
  expect(await screen.findByRole('button', { name: /^TikTok, The band/ })).toBeOnTheScreen();
  expect(screen.queryByText('Modify TikTok Connection')).toBeNull();
});

test('a connection is deleted after a question, and leaves the list once that is accepted', async () => {
  const { controls, toasts } = await openDialog();
  // Two steps: the button in the dialog, then the destructive one in the question.
  const remove = async () => {
    await press('Delete Integration');
    await press(/^Remove /);
  };
  controls.refuse({ operation: 'DeleteSocialIntegration', status: 422 });
  await remove();
  const message = "Oops! We couldn't delete your integration. Please try again later.";
  await waitFor(() => expect(toasts).toMatchObject([{ message }]));

  await remove();
  await waitFor(() => expect(screen.queryByRole('button', { name: /^TikTok/ })).toBeNull());
  // Instagram for business and the account connected through Facebook, which carries an Instagram
  // title too.
  expect(screen.getAllByRole('button', { name: /^Instagram/ })).toHaveLength(2);
  // The refused attempt counts as well.
  expect(controls.sent({ operation: 'DeleteSocialIntegration' })).toHaveLength(2);
});
