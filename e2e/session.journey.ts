import { control, expect, expectTabs, signIn, tabs, test, type Creator } from './test.ts';
import { serviceAddress } from './server/addresses.ts';

test('a creator signs in and is still signed in after a reload', async ({ page, creator }) => {
  await page.goto('/');
  await signIn(page, creator);
  await expectTabs(page);
  await page.reload();
  await expectTabs(page);
});

test('an expired access token costs one refresh and nothing else', async ({ page, creator }) => {
  await page.goto('/');
  await control('setTokenRules', { accessTokenSeconds: 3 });
  await signIn(page, creator);
  await expectTabs(page);
  await control('setTokenRules', { accessTokenSeconds: 900 });
  await page.waitForTimeout(4000);
  const refreshes: string[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('"grant_type":"refresh_token"')) refreshes.push(request.url());
  });
  await page.reload();
  await expectTabs(page);
  await tabs(page).nth(1).click();
  await expect(page.getByRole('heading', { name: 'Shop' }).first()).toBeVisible();
  expect(refreshes).toHaveLength(1);
});

test('without a connection the sign-in stays; once it is back, so is the creator', async ({ page, creator }) => {
  await page.goto('/');
  await signIn(page, creator);
  await expectTabs(page);
  await page.route(`${serviceAddress}/**`, (route) => route.abort());
  await page.reload();
  await expect(page.getByTestId('load-user-again')).toBeVisible();
  await page.unroute(`${serviceAddress}/**`);
  await page.getByTestId('load-user-again').click();
  await expectTabs(page);
});

test('after signing out the next creator finds nothing of the former one', async ({ page, creator }) => {
  await page.goto('/');
  await signIn(page, creator);
  await expect(page.getByTestId('profile-picture').locator('img')).toHaveCount(1);
  await page.route(`${serviceAddress}/graphql`, (route) => route.abort());
  await page.reload();
  await page.getByTestId('logout-button').click();
  await expect(page.getByTestId('login-button')).toBeVisible();
  await page.unroute(`${serviceAddress}/graphql`);

  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  expect(kept).not.toContain(creator.username);
  const next = await control<Creator>('addCreator', { story: 'beginner' });
  await signIn(page, next);
  await expectTabs(page);
  const seen = await page.locator('#root').innerHTML();
  expect(seen).not.toContain(creator.username);
});
