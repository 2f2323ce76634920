/*
 * Follows one new creator from sign-up to the public page, through the screens in the order in
 * which a person would meet them. The link and the collection made on the way are looked for again
 * later, first in the live page inside the app and at the end on the public site. A step that
 * saves nothing therefore fails a later one.
 */
import { serviceUrl } from './server/urls.ts';
import { item } from './shopTab.ts';
import { control, expect, press, returnToForeground, signUp, tabs, test } from './test.ts';

test.use({ isSignedIn: false });

test('a new creator ends up with a public page that has links, a look and a shop', async ({ page, context }) => {
  // The time makes the name a new one on each run, so a second run doesn't ask for a username that
  // is taken.
  const name = `whole${Date.now()}`;
  const user = `${name}@example.com`;
  await page.goto('/');
  await signUp(page, name);
  await page.getByRole('radio', { name: 'Food & Beverage' }).click();
  await page.getByRole('radio', { name: 'Desserts' }).click();
  await page.getByTestId('continue-button').click();
  await page.getByRole('radio', { name: 'Profile image 3' }).click();
  await page.getByTestId('continue-button').click();
  await page.getByTestId('continue-button').last().click();

  await press(page, 'Add New Link');
  await page.getByLabel('URL or App').fill('example.com/raku-night');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('linkListItemContainer').filter({ hasText: 'Raku night' })).toBeVisible();

  await tabs(page).nth(1).click();
  await press(page, 'Get started');
  for (let slide = 0; slide < 3; slide += 1) await press(page, 'Next');
  await page.getByRole('checkbox', { name: 'Kiln & Co' }).click();
  await press(page, 'Select Retailers');
  await page.getByPlaceholder('Search products').fill('bowl');
  await page.getByRole('checkbox', { name: /Bowl/ }).first().click();
  await press(page, 'Select Products');
  await page.getByLabel('Collection title').fill('First bowls');
  await press(page, 'Publish Collection');
  await expect(item(page, 'First bowls')).toBeVisible();

  await tabs(page).nth(2).click();
  // Locators into a frame are resolved at each use, so this one still works after the frame has
  // loaded again.
  const livePage = page.locator('iframe').filter({ visible: true }).contentFrame().locator('body');
  await expect(livePage).toContainText('Raku night');
  await press(page, 'Edit Profile');
  await page.getByRole('textbox', { name: 'Profile Title' }).fill('Sweet Things');
  await page.keyboard.press('Enter');
  await expect(livePage.locator('h1')).toHaveText('Sweet Things');

  // The flag is set while the app runs and takes effect on its return to the foreground. The label
  // proves that it has arrived, and the heading that the live page still shows the new title.
  await control('setFlags', { configs: { mobile_bottom_tab_style: { variant: 'icon_with_text' } }, user });
  await returnToForeground(page);
  await expect(tabs(page).first()).toHaveText('Link in bio');
  await expect(livePage.locator('h1')).toHaveText('Sweet Things');

  const publicPage = await context.newPage();
  await publicPage.goto(`${serviceUrl}/site/${name}`);
  await expect(publicPage.getByRole('heading', { name: 'Sweet Things' })).toBeVisible();
  await expect(publicPage.getByText('Raku night')).toBeVisible();
  await publicPage.goto(`${serviceUrl}/site/${name}/shop`);
  await expect(publicPage.getByText('First bowls')).toBeVisible();
});
