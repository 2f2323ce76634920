// Runs `npm start` as a newcomer would: once it prints its URL, the app works and no screen is left to be bundled.
import { chromium } from '@playwright/test';
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { findBrowser } from './browser.mjs';
import { startTool } from './prepare.mjs';

const browser = await chromium.launch({ executablePath: findBrowser() });
const start = startTool('node', ['tools/start.mjs'], { stdio: ['ignore', 'pipe', 'inherit'] });
/**
 * Listens from the start, so that the wait at the end also finishes if the process has exited by
 * then.
 */
const exited = once(start, 'exit');
try {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.setDefaultTimeout(120_000);
  await page.addInitScript(skipIntroduction);
  await page.goto(await printedUrl(start.stdout));

  // Recording begins after the first load, so only bundles requested from sign-in onwards count as
  // late.
  const lateBundles = [];
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (pathname.endsWith('.bundle')) lateBundles.push(pathname);
  });
  await signInAsReadyCreator(page);
  await page.getByTestId('linkListItemContainer').first().waitFor();
  // Opening another tab's screen would request its bundle now if it hadn't been built before.
  await page.getByTestId('tab-bar-button').last().click();
  await page.getByRole('switch', { name: 'Dark Mode' }).waitFor();
  assert.deepEqual(lateBundles, [], 'These were bundled while the user waited');
} finally {
  start.kill();
  await Promise.all([exited, browser.close()]);
}

/**
 * Settles on the first line that carries the URL. Reading goes on afterwards, which keeps the pipe
 * from filling up, and the rejection on close then has no effect.
 */
function printedUrl(output) {
  return new Promise((resolve, reject) => {
    createInterface(output)
      .on('line', (line) => {
        const url = /The app:\s+(\S+)/.exec(line)?.[1];
        if (url) resolve(url);
      })
      .on('close', () => reject(new Error('npm start ended without printing a URL')));
  });
}

/**
 * Runs inside the page before the app's own scripts, so it can't use anything from this module.
 */
function skipIntroduction() {
  localStorage.setItem('PUSH_NOTIFICATION_PERMISSION_REQUESTED', 'true');
  localStorage.setItem('ATT_PERMISSION_REQUESTED', 'true');
  localStorage.setItem('DIZO_EARNINGS_UPSELL_TOOLTIP_SHOWN', 'true');
}

async function signInAsReadyCreator(page) {
  // Waiting for the popup starts before the click, or a popup that opens quickly could be missed.
  const [popup] = await Promise.all([page.waitForEvent('popup'), page.getByTestId('login-button').click()]);
  await popup.locator('button[name=creator]').first().click();
}
