import type { Page } from '@playwright/test';
import { control, expect, expectTabs, signIn, tabs, test } from './test.ts';

test.describe('a new creator', () => {
  test.use({ isIntroduced: false });

  test('signs up, is introduced and reaches the tabs', async ({ page }) => {
    const name = `new${Date.now()}`;
    await page.goto('/');
    const opened = page.waitForEvent('popup');
    await page.getByTestId('sign-up-button').click();
    const popup = await opened;
    await popup.getByLabel('Username').fill(name);
    await popup.getByLabel('Email').fill(`${name}@example.com`);
    await popup.getByLabel('Password').fill('a long password');
    await popup.getByRole('button', { name: 'Create account' }).click();

    await page.getByTestId('continue-button').click();
    await page.getByTestId('turn-on-notifications-button').click();
    await page.getByTestId('allow-app-tracking-button').click();
    await expectTabs(page);
    await page.reload();
    await expectTabs(page);
  });
});

test('a link waits for the sign-in, is followed once, and opens tabs and screens afterwards', async ({
  page,
  creator,
}) => {
  await page.goto('/#link=corvessa://settings/seo');
  await signIn(page, creator);
  await expect(page.getByRole('heading', { name: 'SEO' }).first()).toBeVisible();
  await page.reload();
  await expect(tabs(page).first()).toHaveAttribute('aria-selected', 'true');

  await page.evaluate(() => window.location.assign('#link=https://corvessa.com/links/add'));
  await expect(page.getByRole('heading', { name: 'Add New Link' }).first()).toBeVisible();
  await page.evaluate(() => window.location.assign('#link=corvessa://analytics'));
  await expect(tabs(page).nth(3)).toHaveAttribute('aria-selected', 'true');
  await page.evaluate(() => window.location.assign('#link=https://elsewhere.example/shop'));
  await expect(tabs(page).nth(3)).toHaveAttribute('aria-selected', 'true');
});

test('the other tab layout comes and goes while the app runs, and links find its tabs', async ({ page, creator }) => {
  const show = async (variant: string) => {
    await control('setFlags', { configs: { mobile_bottom_tab_style: { variant } }, user: creator.email });
    await comeBack(page);
  };
  await page.goto('/');
  await signIn(page, creator);
  await expect(tabs(page).first()).toHaveText('Links');
  await show('icon_with_text');
  await expect(tabs(page).first()).toHaveText('Link in bio');
  await tabs(page).nth(3).click();
  await page.evaluate(() => window.location.assign('#link=corvessa://profile'));
  await expect(tabs(page).first()).toHaveAttribute('aria-selected', 'true');
  await show('control');
  await expect(tabs(page).first()).toHaveText('Links');
});

test('an outage takes the place of the app and gives it back', async ({ page, creator }) => {
  const setOutage = async (showOutage: boolean) => {
    const config = { minimumVersion: '1.0.0', showOutage };
    await control('setFlags', { configs: { mobile_app_config: config }, user: creator.email });
    await comeBack(page);
  };
  await page.goto('/');
  await signIn(page, creator);
  await expectTabs(page);
  await setOutage(true);
  await expect(page.getByRole('heading', { name: /undergoing maintenance/ })).toBeVisible();
  await expect(tabs(page)).toHaveCount(0);
  await setOutage(false);
  await expectTabs(page);
});

test('opening and closing the add-link screen is told, without what stands in links', async ({ page, creator }) => {
  await page.goto('/');
  await signIn(page, creator);
  await expectTabs(page);
  const told: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/sink/ingress')) told.push(request.postData() ?? '');
  });
  await page.evaluate(() => window.location.assign('#link=corvessa://links/add?secret=1'));
  await page.getByTestId('HeaderBack').click();
  await expect(tabs(page).first()).toBeVisible();

  const has = (...parts: string[]) => told.some((event) => parts.every((part) => event.includes(part)));
  await expect.poll(() => has('"BuilderViewed"', '"source":"Corvessa.AddNewLink"')).toBe(true);
  await expect.poll(() => has('"AdminAddLinkPanelToggled"', '"panelState":"opened"')).toBe(true);
  await expect.poll(() => has('"AdminAddLinkPanelToggled"', '"panelState":"closed"')).toBe(true);
  await expect.poll(() => has('"ScreenViewedGolden"', '"screenTitle":"Links Builder"')).toBe(true);
  expect(has('secret')).toBe(false);
});

/** What the app hears when its user returns to it. */
async function comeBack(page: Page): Promise<void> {
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}
