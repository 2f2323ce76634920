/*
 * Changes the look of a profile in the editor and reads the result from the live page, which is in
 * an iframe. Tabs and options belong to the outer page; the heading, the links and the background
 * are looked up inside the frame. After a reload, openProfile has to bring the live page back
 * before the same checks can run again.
 */
import type { Locator, Page } from '@playwright/test';
import { control, expect, tabs, test } from './test.ts';

/**
 * Frame and body are looked up at each use, so locators built on this still work after the live
 * page has reloaded.
 */
const livePage = (page: Page) => page.frameLocator('iframe').locator('body');
const tab = (page: Page, name: string) => page.getByRole('dialog').getByRole('tab', { name });

async function openEditor(page: Page): Promise<void> {
  await page.goto('/');
  await openProfile(page);
  await page.getByRole('button', { name: 'Edit Profile' }).click();
}

const openProfile = (page: Page) => tabs(page).nth(2).click();

/** Of the text itself, which depends on its font. */
const widthOf = (text: Locator) =>
  text.evaluate((element) => {
    // The box of a block element is as wide as its parent allows, whatever the font. A range
    // around its contents measures the text alone.
    const range = document.createRange();
    range.selectNodeContents(element);
    return Math.round(range.getBoundingClientRect().width);
  });

test('each change of the look shows on the live page, and is still there after a reload', async ({ page }) => {
  await openEditor(page);
  const heading = livePage(page).locator('h1');
  const link = livePage(page).locator('a.link').first();
  const background = page.frameLocator('iframe').locator('html');

  await tab(page, 'Themes').click();
  await page.getByRole('radio', { name: 'Iris' }).click();
  await expect(heading).toHaveCSS('color', 'rgb(210, 232, 35)');

  await tab(page, 'Background').click();
  await page.getByRole('radio', { name: 'Flat color' }).click();
  await page.getByRole('textbox', { name: 'Color' }).fill('336699');
  await page.keyboard.press('Enter');
  // Each pair of hex digits is one channel: 33 is 51, 66 is 102 and 99 is 153. A pattern is used
  // because the computed `background` holds more than the colour.
  await expect(background).toHaveCSS('background', /rgb\(51, 102, 153\)/);

  await tab(page, 'Buttons').click();
  await page.getByRole('radio', { name: 'Hard shadow' }).click();
  // A computed shadow lists its offsets, then blur and spread, so one with neither blur nor spread
  // ends in two zeros.
  await expect(link).toHaveCSS('box-shadow', /0px 0px/);

  // Has to be read before Lora is chosen, as only the change in width tells that the font has been
  // applied.
  const before = await widthOf(heading);
  await tab(page, 'Fonts').click();
  await page.getByRole('radio', { name: 'Lora' }).click();
  // Unlike `expect.poll`, `toPass` tries again if the page reloads while it is read.
  await expect(async () => expect(await widthOf(heading)).not.toBe(before)).toPass();
  const inLora = await widthOf(heading);

  await page.reload();
  await openProfile(page);
  await expect(async () => expect(await widthOf(heading)).toBe(inLora)).toPass();
  await expect(link).toHaveCSS('box-shadow', /0px 0px/);
  await expect(background).toHaveCSS('background', /rgb\(51, 102, 153\)/);
});

test('a new social icon shows on the live page', async ({ page }) => {
  await openEditor(page);
  await page.getByRole('button', { name: 'Add social icon' }).click();
  await page.getByRole('searchbox').fill('bluesky');
  await page.getByRole('button', { name: /Bluesky/ }).click();
  await page.getByRole('textbox').fill('https://bsky.app/profile/maya');
  await page.keyboard.press('Enter');
  const icon = livePage(page).locator('a[href="https://bsky.app/profile/maya"]');
  // Exactly one is expected, so an icon that was added twice would fail as well.
  await expect(icon).toHaveCount(1);

  await page.reload();
  await openProfile(page);
  await expect(icon).toHaveCount(1);
});

test('a refused change says so, and the page keeps its look', async ({ page, creator }) => {
  await openEditor(page);
  await tab(page, 'Themes').click();
  const theme = page.getByRole('radio', { name: 'Breeze Orange' });
  await expect(theme).toBeChecked();
  // Set only now that the current theme is showing: with `*` for the operation, an earlier refusal
  // could hit a request that loads the page instead of the change.
  await control('refuse', { operation: '*', status: 422, user: creator.email });
  await page.getByRole('radio', { name: 'Iris' }).click();
  await expect(page.getByText('Error updating account, please try again later.')).toBeVisible();
  // Iris was clicked, so the selection has to be back at the former theme.
  await expect(theme).toBeChecked();
});
