/*
 * Checks how a sign-in lives and ends: across reloads, with an expired token, without a
 * connection, after a refused refresh and after a log-out. The hook signs the creator in with a
 * short-lived token and then lengthens the life of later ones. Tests move the page's clock to make
 * the first token expire, and hold or break requests to look at the app in between.
 */
import type { Page } from '@playwright/test';
import { hold } from './hold.ts';
import { serviceUrl } from './server/urls.ts';
import { control, expect, expectTabs, queryAs, signIn, startSignedIn, tabs, test, type Creator } from './test.ts';

const MINUTE = 60;

// The token rules have to be set before the tokens are issued.
test.use({ isSignedIn: false });

/** The first token is short-lived, so that its successor is still valid after the page's clock has been moved past it. */
test.beforeEach(async ({ page, creator }) => {
  await control('setTokenRules', { user: creator.email, accessTokenSeconds: 5 * MINUTE });
  await startSignedIn(page, creator);
  await page.goto('/');
  // The checked switch shows that the app has loaded its data with the first token. Only then may
  // the rules change for the tokens that follow.
  await expect(firstSwitch(page)).toBeChecked();
  await control('setTokenRules', { user: creator.email, accessTokenSeconds: 15 * MINUTE, rotatesRefreshTokens: true });
});

/**
 * Six minutes ahead is past the first token's 5, while a successor with 15 minutes still has at
 * least 9 left. The time is taken from the test's own clock, so calling this twice doesn't add up
 * to 12.
 */
const letTokenExpire = (page: Page) => page.clock.setSystemTime(Date.now() + 6 * MINUTE * 1000);

test('the sign-in survives a reload, but no other tab has it', async ({ page, context }) => {
  await page.reload();
  await expect(firstSwitch(page)).toBeChecked();
  // Pages of one context share cookies and localStorage, so a login button here means that the
  // sign-in isn't picked up from either.
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByTestId('login-button')).toBeVisible();
});

test('an expired access token costs one refresh, and a change shows without waiting for it', async ({ page }) => {
  const refreshes = countRefreshes(page);
  const refresh = await hold(page, 'POST /identity/oauth/token');
  await letTokenExpire(page);
  // Not awaited yet: the save can't finish while the refresh is held, so waiting here would block
  // the test for good. The switch has to show the change in the meantime.
  const saved = switchFirstLinkOff(page);
  await refresh.sent;
  await expect(firstSwitch(page)).not.toBeChecked();
  await refresh.release();
  await saved;
  await page.reload();
  await expect(firstSwitch(page)).not.toBeChecked();
  // Checked after the reload, so the count also covers the app's second start, which has to get by
  // with the token already refreshed.
  expect(refreshes()).toBe(1);
});

test('a refresh that fails offline ends no session: back online, work goes on', async ({ page, context }) => {
  await context.setOffline(true);
  await letTokenExpire(page);
  await firstSwitch(page).click();
  await expect(page.getByText(/couldn’t save your changes/)).toBeVisible();
  // The change was shown before it was saved, so a failed save has to turn the switch back on.
  await expect(firstSwitch(page)).toBeChecked();

  await context.setOffline(false);
  await switchFirstLinkOff(page);
});

test('a start without a connection keeps the sign-in; once it is back, so is the creator', async ({ page }) => {
  // Only the service is cut off. Taking the whole context offline would also keep the reload from
  // fetching the app itself.
  await page.route(`${serviceUrl}/**`, (route) => route.abort());
  await letTokenExpire(page);
  await page.reload();
  await expect(page.getByTestId('load-user-retry')).toBeVisible();
  await page.unroute(`${serviceUrl}/**`);
  await page.getByTestId('load-user-retry').click();
  await expect(firstSwitch(page)).toBeChecked();
});

test('a refused refresh ends the session', async ({ page, creator }) => {
  // With the refresh token revoked and the access token expired, the reload leaves the app no way
  // to renew the session.
  await control('revokeRefreshTokens', { user: creator.email });
  await letTokenExpire(page);
  await page.reload();
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test('a log-out survives a reload, and a reload in the middle of a log-in starts the app', async ({ page }) => {
  await logOut(page);
  await page.reload();
  // The popup may open during the click, so the wait for it has to be under way by then.
  const [popup] = await Promise.all([page.waitForEvent('popup'), page.getByTestId('login-button').click()]);
  await expect(popup.getByLabel('Email')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test('after a log-out neither the device nor the next creator has any data of the previous one', async ({
  page,
  creator,
}) => {
  // Fetched before the log-out, so that there is something definite to search for in the storage
  // and on the page.
  const { identifiers, titles } = await personalDataOf(creator);
  await logOut(page);
  const stored = () => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  await expect.poll(async () => foundIn(await stored(), [...identifiers, 'Token_v1'])).toEqual([]);

  // While the next creator's links are loading, anything left in memory would show.
  const next = await control<Creator>('addCreator', { story: 'beginner' });
  const links = await hold(page, 'getLinks');
  await signIn(page, next);
  await expectTabs(page);
  // Looked at twice: here with the new creator's links still held back, and again once they have
  // arrived.
  expect(foundIn(await page.content(), [...identifiers, ...titles])).toEqual([]);
  await links.release();
  await expect(firstSwitch(page)).toBeVisible();
  expect(foundIn(await page.content(), [...identifiers, ...titles])).toEqual([]);
});

async function logOut(page: Page): Promise<void> {
  await tabs(page).last().click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByTestId('login-button')).toBeVisible();
}

const firstSwitch = (page: Page) => page.getByRole('switch').first();

/** Resolves once the service has saved the change. */
async function switchFirstLinkOff(page: Page): Promise<void> {
  // The listener is set up before the click and recognises the save by its body, so responses to
  // other requests can't be taken for it.
  const saved = page.waitForResponse((response) => Boolean(response.request().postData()?.includes('"active":false')));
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

/**
 * Returns the parts it found instead of a boolean, so a failed comparison with [] names what was
 * left behind.
 */
const foundIn = (text: string, wanted: string[]) => wanted.filter((part) => text.includes(part));

type PersonalData = {
  currentUser: { uuid: string; selectedAccount: { uuid: string } };
  getLinks: { items: { title: string }[] };
};

async function personalDataOf(creator: Creator) {
  const query = `{
    currentUser { uuid selectedAccount { uuid } }
    getLinks(numberOfLinks: 3, skip: 0, status: ACTIVE) { items { title } }
  }`;
  const { currentUser, getLinks } = await queryAs<PersonalData>(creator, query);
  const identifiers = [creator.email, creator.username, currentUser.uuid, currentUser.selectedAccount.uuid];
  return { identifiers, titles: getLinks.items.map(({ title }) => title) };
}
