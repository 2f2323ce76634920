/*
 * Deletes an account in two attempts, the first of which the service doesn't confirm, and then
 * checks that its password no longer signs in.
 */
import { control, expect, signIn, tabs, test } from './test.ts';

test('a deleted user is signed out for good; until the service confirms it, nothing is lost', async ({
  page,
  creator,
}) => {
  await page.goto('/');
  await tabs(page).last().click();
  await page.getByRole('button', { name: 'Delete Account' }).click();
  await page.getByLabel('Confirmation').fill('Delete my account');

  // The status is 200, so only `success` in the body tells the app that the user still exists.
  const body = { data: { deleteUser: { success: false } } };
  await control('refuse', { operation: 'deleteUser', user: creator.email, status: 200, body });
  const deletion = page.getByRole('button', { name: 'Yes, Delete My Account' });
  await deletion.click();
  await expect(page.getByText(/^Oops! Something went wrong/)).toBeVisible();
  await expect(deletion).toBeEnabled();

  await deletion.click();
  await expect(page.getByTestId('login-button')).toBeVisible();
  // The log-in opens in a popup, so the wait has to start before signIn.
  const opened = page.waitForEvent('popup');
  await signIn(page, creator);
  await expect((await opened).getByText('That email and password don’t match an account.')).toBeVisible();
});
