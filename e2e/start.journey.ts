/*
 * Checks what a start of the app costs: which requests go out before the first list shows, how
 * often and in which order, and how much JavaScript is loaded by then. The request journeys share
 * one recorder. It hears only what is sent after it is attached, so its place relative to a
 * navigation decides which start is counted.
 */
import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { hold } from './hold.ts';
import { control, expect, test } from './test.ts';

const firstRow = (page: Page) => page.getByText('New from the kiln').first();

/** Collects the page's requests: a GraphQL operation by its name, anything else by its path. */
function watchRequests(page: Page): (pattern: RegExp) => string[] {
  // The returned function reads this list anew at each call, so a poll sees requests that came
  // after the recorder was made.
  const requests: string[] = [];
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    requests.push(pathname.endsWith('/graphql') ? request.postDataJSON().operationName : pathname);
  });
  // Gives the matched part, not the whole entry: a path that contains `Inter_400Regular` yields
  // `Inter_400`. Repeats are kept, so a second request for the same thing breaks an exact
  // comparison.
  return (pattern) => requests.flatMap((request) => pattern.exec(request)?.[0] ?? []);
}

test('what the first list needs is requested before anything renders, and only once', async ({ page }) => {
  const requested = watchRequests(page);
  // The app renders nothing until its fonts are there.
  const fonts = Promise.withResolvers<void>();
  await page.route('**/*.ttf', (route) => fonts.promise.then(() => route.continue()));
  // Fonts are sorted because they may be requested in any order. The queries are not, so `GetUser`
  // has to come first.
  const needs = () => ({
    fonts: requested(/Inter_\d+/).toSorted(),
    data: requested(/^(GetUser|getLinks)$/),
  });
  const all = {
    fonts: ['Inter_400', 'Inter_500', 'Inter_600', 'Inter_700'],
    data: ['GetUser', 'getLinks'],
  };

  await page.goto('/', { waitUntil: 'commit' });
  await expect.poll(needs).toEqual(all);
  fonts.resolve();
  await expect(firstRow(page)).toBeVisible();
  // Compares again after rendering, to catch a request that the rendered list repeats.
  expect(needs()).toEqual(all);
});

test('from the second start on, the links are requested without waiting for the user', async ({ page }) => {
  await page.goto('/');
  await expect(firstRow(page)).toBeVisible();
  const requested = watchRequests(page);
  const user = await hold(page, 'GetUser');
  await page.reload();
  await expect.poll(() => requested(/^getLinks$/)).toHaveLength(1);
  await user.release();
  await expect(firstRow(page)).toBeVisible();
  expect(requested(/^(GetUser|getLinks)$/)).toEqual(['GetUser', 'getLinks']);
});

test('records for the local service go in batches, the last one when the page closes', async ({ page, creator }) => {
  const requested = watchRequests(page);
  await page.goto('/');
  await expect(firstRow(page)).toBeVisible();
  expect(requested(/^\/sink\/(monitoring|engagement|help-centre|push)$/)).toEqual([]);
  await page.goto('about:blank');

  const records = () => control<{ body: { email?: string } }[]>('sent', { operation: 'POST /sink/help-centre' });
  await expect.poll(async () => (await records()).map(({ body }) => body.email)).toContain(creator.email);
});

// It fails if tree shaking is lost, or if the shell imports a screen or the whole kit.
test('the first list needs at most 800 kB of JavaScript, gzipped', async ({ page }) => {
  await page.goto('/', { waitUntil: 'commit' });
  // Read in the frame of the first row, because the next screens are preloaded soon after it.
  const loaded = await page.waitForFunction(
    () =>
      document.querySelector('[data-testid=linkListItemContainer]') &&
      performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname),
  );
  const scripts = (await loaded.jsonValue())?.filter((path) => path.endsWith('.js')) ?? [];
  const sizes = scripts.map((path) => gzipSync(readFileSync(join('dist', path))).length);
  // Without a start value, `reduce` throws on an empty list, so finding no scripts fails the
  // journey instead of counting as 0 bytes.
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThanOrEqual(800_000);
});
