/*
 * Follows a link through its share menu: notifying subscribers, copying the short URL, and
 * changing where it leads and what its path is. The page's clock is installed before each test, so
 * waits inside the app can be skipped. Results are checked outside the page as well, in the
 * service's record of notifications and in the redirect that a short URL answers with.
 */
import type { Page } from '@playwright/test';
import { Editor } from './links/Editor.ts';
import { KILN } from './links/titles.ts';
import { control, expect, test, type Creator } from './test.ts';

test.beforeEach(({ page }) => page.clock.install());

/**
 * Screens can lie on top of each other with buttons of the same name; last() takes the one latest
 * in the page.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** The share stack's menu ignores a press that follows another within a second. */
async function openMenuRow(page: Page, name: RegExp): Promise<void> {
  await page.clock.fastForward(1000);
  await button(page, name).click();
}

const goBack = (page: Page) => button(page, /^(Back|Close)$/).click();

const notifications = ({ email }: Creator) =>
  control<unknown[]>('sent', { operation: 'sendFollowerNotifications', user: email });

test('notify subscribers: undo sends nothing, and without it they are notified once', async ({ page, creator }) => {
  await control('setFlags', { gates: { enable_link_shortening_on_native_mobile: false }, user: creator.email });
  const editor = await Editor.open(page, creator, KILN);
  await button(page, 'Notify Subscribers').click();
  await expect(page.getByText(/subscribers know about this link/)).toBeVisible();

  await button(page, 'Notify Subscribers').click();
  await button(page, 'Undo').click();
  // Moves on 4 seconds after the undo, so that a notification which was merely delayed would have
  // gone out before the count is checked.
  await page.clock.fastForward(4000);
  await button(page, 'See Preview').click();
  await expect(page.getByText(`Subject: 🔔 New ${KILN} 🔔`)).toBeVisible();
  await goBack(page);
  expect(await notifications(creator)).toHaveLength(0);

  await button(page, 'Notify Subscribers').click();
  // No fast-forward here: the installed clock keeps running in real time, hence the longer
  // timeout.
  await expect(page.getByText(/subscribers received a notification/)).toBeVisible({ timeout: 10_000 });
  expect(await notifications(creator)).toHaveLength(1);

  await editor.reload();
  await expect(page.getByTestId('notification-sent')).toBeVisible();
  await button(page, 'Notify Subscribers').click();
  await expect(button(page, 'View Analytics')).toBeVisible();
});

test('share a link, change its destination and its path', async ({ page, creator, request }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const editor = await Editor.open(page, creator, KILN);
  const openStack = () => button(page, `Share Link: ${KILN}`).click();
  /** A browser without a share sheet copies the URL. */
  async function share(): Promise<string> {
    // Emptied first, so that the poll waits for a fresh copy. Otherwise the second share could
    // return the URL of the first.
    await page.evaluate(() => navigator.clipboard.writeText(''));
    await button(page, 'Share').click();
    const read = () => page.evaluate(() => navigator.clipboard.readText());
    await expect.poll(read).not.toBe('');
    return read();
  }
  // With no redirects followed, the response is the short URL's own, and its location header tells
  // where a visitor would be sent.
  const destinationOf = async (url: string) => (await request.get(url, { maxRedirects: 0 })).headers().location;

  await openStack();
  const firstUrl = await share();
  expect(await destinationOf(firstUrl)).toBe(
    'https://mayamakes.example.com/winter-glaze?cv_utm_source=cv_admin_share_link',
  );

  await openMenuRow(page, /^When a visitor clicks/);
  await page.getByRole('radio', { name: /^Send visitors/ }).click();
  const anchor = `/site/${creator.username}?cv_utm_source=cv_admin_share_link#${(await editor.stored())?.id}`;
  // The URL copied earlier has to lead to the link's place on the creator's page now, without
  // being shared again.
  await expect.poll(() => destinationOf(firstUrl)).toContain(anchor);
  await goBack(page);

  await openMenuRow(page, /^Customize Link/);
  const field = page.getByRole('textbox', { name: 'Customize link' });
  await field.fill('taken');
  await expect(page.getByTestId('field-cross')).toBeVisible();
  const path = `glaze-${creator.username}`;
  await field.fill(path);
  await button(page, 'Save').click();
  await expect(page.getByTestId('short-url').last()).toContainText(path);

  await editor.reload();
  await openStack();
  const customUrl = await share();
  // Only the last segment may differ: a URL ending in /abc becomes the same one ending in /glaze-
  // and the username.
  expect(customUrl).toBe(firstUrl.replace(/[^/]+$/, path));
  expect(await destinationOf(customUrl)).toContain(anchor);
});
