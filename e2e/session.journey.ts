import type { Page } from '@playwright/test';
import { hold } from './hold.ts';
import { serviceAddress } from './server/addresses.ts';
import { control, expect, expectTabs, signIn, startSignedIn, tabs, test, type Creator } from './test.ts';

const MINUTE = 60;

// The token rules have to be set before the tokens are issued.
test.use({ isSignedIn: false });

/** The first token is a short one, so that the next is still good once the page's clock has passed its end. */
test.beforeEach(async ({ page, creator }) => {
  await control('setTokenRules', { user: creator.email, accessTokenSeconds: 5 * MINUTE });
  await startSignedIn(page, creator);
  await page.goto('/');
  await expect(firstSwitch(page)).toBeChecked();
  await control('setTokenRules', { user: creator.email, accessTokenSeconds: 15 * MINUTE, rotatesRefreshTokens: true });
});

const letTokenExpire = (page: Page) => page.clock.setSystemTime(Date.now() + 6 * MINUTE * 1000);

test('the sign-in outlives a reload, but no other tab has it', async ({ page, context }) => {
  await page.reload();
  await expect(firstSwitch(page)).toBeChecked();
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByTestId('login-button')).toBeVisible();
});

test('an expired access token costs one refresh, and a change shows without waiting for it', async ({ page }) => {
  const refreshes = countRefreshes(page);
  const refresh = await hold(page, 'POST /identity/oauth/token');
  await letTokenExpire(page);
  const saved = switchFirstLinkOff(page);
  await refresh.sent;
  await expect(firstSwitch(page)).not.toBeChecked();
  await refresh.release();
  await saved;
  await page.reload();
  await expect(firstSwitch(page)).not.toBeChecked();
  expect(refreshes()).toBe(1);
});

test('a refresh that fails offline ends no session: back online, work goes on', async ({ page, context }) => {
  await context.setOffline(true);
  await letTokenExpire(page);
  await firstSwitch(page).click();
  await expect(page.getByText(/couldn’t save your changes/)).toBeVisible();
  await expect(firstSwitch(page)).toBeChecked();

  await context.setOffline(false);
  await switchFirstLinkOff(page);
});

test('a start without a connection keeps the sign-in; once it is back, so is the creator', async ({ page }) => {
  await page.route(`${serviceAddress}/**`, (route) => route.abort());
  await letTokenExpire(page);
  await page.reload();
  await expect(page.getByTestId('load-user-again')).toBeVisible();
  await page.unroute(`${serviceAddress}/**`);
  await page.getByTestId('load-user-again').click();
  await expect(firstSwitch(page)).toBeChecked();
});

test('a refused refresh ends the session', async ({ page, creator }) => {
  await control('revokeRefreshTokens', { user: creator.email });
  await letTokenExpire(page);
  await page.reload();
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test('a log-out outlives a reload, and a reload in the middle of a log-in starts the app', async ({ page }) => {
  await logOut(page);
  await page.reload();
  const [popup] = await Promise.all([page.waitForEvent('popup'), page.getByTestId('login-button').click()]);
  await expect(popup.getByLabel('Email')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test('after a log-out neither the device nor the next creator has anything of the former', async ({
  page,
  creator,
}) => {
  const { marks, titles } = await whatTellsOf(creator);
  await logOut(page);
  const kept = () => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  await expect.poll(async () => among(await kept(), [...marks, 'Token_v1'])).toEqual([]);

  // While the next one's links are under way, whatever had stayed in memory would show.
  const next = await control<Creator>('addCreator', { story: 'beginner' });
  const links = await hold(page, 'getLinks');
  await signIn(page, next);
  await expectTabs(page);
  expect(among(await page.content(), [...marks, ...titles])).toEqual([]);
  await links.release();
  await expect(firstSwitch(page)).toBeVisible();
  expect(among(await page.content(), [...marks, ...titles])).toEqual([]);
});

async function logOut(page: Page): Promise<void> {
  await tabs(page).last().click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByTestId('login-button')).toBeVisible();
}

const firstSwitch = (page: Page) => page.getByRole('switch').first();

/** Ends once the service has taken the change. */
async function switchFirstLinkOff(page: Page): Promise<void> {
  const saved = page.waitForResponse((answer) => Boolean(answer.request().postData()?.includes('"active":false')));
  await firstSwitch(page).click();
  expect((await saved).status()).toBe(200);
}

function countRefreshes(page: Page): () => number {
  let count = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('"grant_type":"refresh_token"')) count += 1;
  });
  return () => count;
}

const among = (text: string, wanted: string[]) => wanted.filter((part) => text.includes(part));

async function whatTellsOf({ email, username }: Creator) {
  const { accessToken } = await control<{ accessToken: string }>('signIn', { user: email });
  const query = `{
    currentUser { uuid selectedAccount { uuid } }
    getLinks(numberOfLinks: 3, skip: 0, status: ACTIVE) { items { title } }
  }`;
  const answer = await fetch(`${serviceAddress}/graphql`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${accessToken}` },
    body: JSON.stringify({ query }),
  });
  const { currentUser, getLinks } = (await answer.json()).data;
  const titles: string[] = getLinks.items.map(({ title }: { title: string }) => title);
  return { marks: [email, username, currentUser.uuid, currentUser.selectedAccount.uuid], titles };
}
