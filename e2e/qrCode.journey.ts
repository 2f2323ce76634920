/*
 * Saves the QR code twice, with the logo and without it, and decodes each downloaded image. Both
 * have to carry the same text, and following that text has to end at the creator's page.
 */
import type { Page } from '@playwright/test';
import { readFile } from 'node:fs/promises';
import { scanQrCode } from '../tools/jest/scanQrCode.ts';
import { serviceUrl } from './server/urls.ts';
import { expect, test } from './test.ts';

async function saveQrCode(page: Page) {
  // The wait starts before the click, since a download that begins sooner than its listener would
  // be missed.
  const started = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save to Photos' }).click();
  const download = await started;
  return { fileName: download.suggestedFilename(), ...scanQrCode(await readFile(await download.path())) };
}

test('a creator saves a QR code that leads to their page, with and without the logo', async ({ page, creator }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Share Your Corvessa' }).click();
  await page.getByRole('button', { name: 'Share QR code' }).click();

  const withLogo = await saveQrCode(page);
  await expect(page.getByText('QR code saved').first()).toBeVisible();
  expect(withLogo).toMatchObject({ hasLogo: true, fileName: expect.stringContaining(`${creator.username}-`) });

  await page.getByRole('switch', { name: 'Hide the corvessa logo' }).click();
  // Hiding the logo may change the picture but not the destination, so the text is compared with
  // the first scan.
  expect(await saveQrCode(page)).toMatchObject({ hasLogo: false, text: withLogo.text });

  // The local service stands in for the public site.
  const visit = await fetch(String(withLogo.text).replace('https://corvessa.com', `${serviceUrl}/site`));
  expect(visit.url).toContain(`/${creator.username}`);
});
