import { expect, test } from './test.ts';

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
    await expect(sheet.locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(archive).toBeFocused();
});
