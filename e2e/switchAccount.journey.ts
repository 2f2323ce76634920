/*
 * Drives the account switcher against the local service and checks that accounts stay apart: in
 * what the tabs show, in what is sent, in text that is still being typed, and when the service
 * refuses. A journey opens the switcher by a long press on the last tab or by a link, chooses a
 * username and waits for a visible sign of the outcome before going on. The other accounts are
 * named after the creator with a suffix such as `-3`, so the patterns must tell a name from its
 * own prefix.
 */
import type { Page, Request } from '@playwright/test';
import { frames, hold } from './hold.ts';
import { control, expect, expectTabs, follow, tabs, test } from './test.ts';

test.use({ story: 'manager' });

/** Each tab, and a query that it shows. */
const tabQueries = [
  [0, 'getLinks'],
  [1, 'GetCommerceStoreSettings'],
  [2, 'AppearanceSettings'],
  [3, 'GetAccountActivityAnalytics'],
  [4, 'GetSettings'],
] as const;

async function openSwitcher(page: Page): Promise<void> {
  // The button is held down for 800 ms, because a plain click only opens the tab.
  await tabs(page).last().click({ delay: 800 });
  await expect(page.getByRole('radio').first()).toBeVisible();
  await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
}

/**
 * Without `exact`, `ana` would also match the radio of `ana-3`.
 */
const choose = (page: Page, username: string) => page.getByRole('radio', { name: username, exact: true }).click();
const selected = (page: Page, username: string) =>
  expect(page.getByRole('button', { name: `@${username}, Switch Corvessas` })).toBeVisible();

test('after a switch no tab shows or sends anything of the previous account', async ({ page, creator }) => {
  const next = `${creator.username}-3`;
  // For a creator `ana` this finds `ana` but not `ana-3`, which is rightly on the screen after the
  // switch.
  const nameOfPrevious = new RegExp(`${creator.username}(?!-)`);
  const record = page.waitForResponse((response) => response.request().postData()?.includes('query GetUser') ?? false);
  // The holds are in place before the app loads, so that the first response to each query is kept
  // until after the switch.
  const late = await Promise.all(tabQueries.map(([, operation]) => hold(page, operation, 'response')));
  await page.goto('/');
  await expectTabs(page);
  const { data } = await (await record).json();
  const { uuid, id } = data.currentUser.selectedAccount;

  // Opening each tab makes it send its query. The holds are in the order of `tabQueries`, so the
  // index pairs them.
  for (const [index, [tab]] of tabQueries.entries()) {
    await tabs(page).nth(tab).click();
    await late[index]?.sent;
  }
  await openSwitcher(page);
  await choose(page, next);
  await expect(page.getByText(`Switched to ${next}`)).toBeVisible();

  // Recording starts once the switch is announced; what was sent earlier rightly names the
  // previous account.
  const sent: string[] = [];
  const pending = new Set<Request>();
  page.on('request', (request) => {
    pending.add(request);
    sent.push(`${request.url()} ${request.postData()}`);
  });
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  // Now the previous account's answers reach an app that already shows the next one.
  await Promise.all(late.map(({ release }) => release()));
  await selected(page, next);
  for (const [tab] of tabQueries) {
    await tabs(page).nth(tab).click();
    await frames(page, 10);
    await expect.poll(() => pending.size).toBe(0);
    await expect(page.getByText(nameOfPrevious)).toHaveCount(0);
    await expect(page.getByText(/Something went wrong|Couldn't load/)).toHaveCount(0);
  }
  // The `\b` ends the number: with id 12, `/account/12` matches and `/account/123` does not.
  const ofPrevious = new RegExp(`${uuid}|"(id|accountId)":${id}\\b|/account/${id}\\b|${nameOfPrevious.source}`);
  // Events are about what has happened before, and are sent in batches.
  const requests = sent.filter((request) => !/\/(sink|flags)\//.test(request));
  // Guards the next check, which would pass trivially if hardly anything had been recorded.
  expect(requests.length).toBeGreaterThan(tabQueries.length);
  expect(requests.filter((request) => ofPrevious.test(request))).toEqual([]);
});

test('what is being typed is saved to the account that it was typed for', async ({ page, creator }) => {
  const title = page.getByRole('textbox').first();
  await page.goto('/#link=corvessa://settings/seo');
  await title.fill('Of the first page');
  await follow(page, 'corvessa://mobile-redirect?app_dest=SwitchAccount');
  await choose(page, `${creator.username}-3`);
  await expect(page.getByText('Switched to')).toBeVisible();
  await expect(title).toBeHidden();

  await follow(page, 'corvessa://settings/seo');
  await expect(title).not.toHaveValue('Of the first page');
  await follow(page, 'corvessa://mobile-redirect?app_dest=SwitchAccount');
  await choose(page, creator.username);
  await expect(title).toBeHidden();
  await follow(page, 'corvessa://settings/seo');
  // The text was never submitted explicitly, so finding it here shows that the switch neither lost
  // it nor moved it to the other account.
  await expect(title).toHaveValue('Of the first page');
});

test('a refused switch changes nothing; after a made one the app waits to know the account', async ({
  page,
  creator: { email: user, username },
}) => {
  await page.goto('/');
  await tabs(page).last().click();
  await control('refuse', { operation: 'switchAccount', user, message: 'Not now' });
  await openSwitcher(page);
  await choose(page, `${username}-2`);
  await expect(page.getByText(/Something went wrong/)).toBeVisible();
  await selected(page, username);

  await openSwitcher(page);
  // Set only now, so that the refusal meets the `GetUser` that follows the switch and not an
  // earlier one.
  await control('refuse', { operation: 'GetUser', user, network: true });
  await choose(page, `${username}-2`);
  await expect(page.getByRole('alertdialog').getByRole('button', { name: 'Try Again' })).toBeVisible();
  await page.reload();
  await tabs(page).last().click();
  await selected(page, `${username}-2`);
});
