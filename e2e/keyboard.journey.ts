/*
 * Drives sheets and covered screens with the keyboard and checks where the focus ends up. The
 * first two tests open a dialog and look at the focus and positions inside it; the third opens a
 * screen over the tabs and steps backwards out of it.
 */
import type { Locator } from '@playwright/test';
import { expect, tabs, test } from './test.ts';

test('a sheet traps the focus while it is open, and restores it on closing', async ({ page }) => {
  await page.goto('/');
  const archive = page.getByRole('button', { name: /^Archive: / }).first();
  await archive.focus();
  await page.keyboard.press('Enter');
  const sheet = page.getByRole('dialog');
  await expect(sheet.locator(':focus')).toHaveCount(1);

  const stops = await sheet.getByRole('button').count();
  for (let stop = 0; stop < stops; stop += 1) {
    await page.keyboard.press('Tab');
    // The count drops to 0 as soon as a Tab carries the focus out of the sheet.
    await expect(sheet.locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(archive).toBeFocused();
});

test('a field that gets the focus shows above the footer of its sheet, and the sheet stays in place', async ({
  page,
}) => {
  await page.goto('/');
  await tabs(page).nth(2).click();
  await page.getByRole('button', { name: 'Edit Profile' }).press('Enter');
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeFocused();
  // Waits until the sheet has opened.
  await sheet.getByRole('tab', { name: 'Profile' }).click();
  // An element without a box gives NaN. No number is less than NaN or the reverse, so the
  // comparison below fails instead of passing on a missing position.
  const topOf = async (element: Locator) => (await element.boundingBox())?.y ?? Number.NaN;
  const footerTop = await topOf(sheet.getByRole('tablist'));

  const field = sheet.getByLabel('Profile title');
  await field.focus();
  expect(await topOf(field)).toBeLessThan(footerTop);
  await sheet.getByLabel('Hide the Corvessa logo').click();
  expect(await topOf(sheet.getByRole('tablist'))).toBe(footerTop);
});

test('what a screen covers is out of reach', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: /^Earnings: / }).press('Enter');
  await expect(page.getByText('Available')).toBeVisible();
  // Stepping back from here would reach what lies before the screen in the document, if that were
  // still focusable.
  await page.getByRole('button', { name: 'Done' }).focus();
  await page.keyboard.press('Shift+Tab');
  await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
});
