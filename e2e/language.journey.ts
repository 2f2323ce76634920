/*
 * Signs in with a Brazilian browser locale and checks the Portuguese text of the login button,
 * then of the second tab before and after a reload.
 */
import { expect, expectTabs, signIn, tabs, test } from './test.ts';

test.use({ locale: 'pt-BR', isSignedIn: false });

test('a creator in Brazil reads Portuguese before and after signing in, and after a reload', async ({
  page,
  creator,
}) => {
  await page.goto('/');
  await expect(page.getByTestId('login-button')).toHaveText('Entrar');
  await signIn(page, creator);
  await expectTabs(page);
  await expect(tabs(page).nth(1)).toContainText('Loja');
  await page.reload();
  await expect(tabs(page).nth(1)).toContainText('Loja');
});
