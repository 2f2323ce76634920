/*
 * Covers what surrounds the app's screens: the first questions, the tabs, deep links, outages,
 * tracking and the dark mode. Links arrive either in the start address or through follow while the
 * app runs, and the selected tab shows whether they were obeyed. Flags are changed through control
 * and reach the running app when it returns to the foreground. Held requests make it possible to
 * look at states that would otherwise pass too quickly.
 */
import { frames, hold } from './hold.ts';
import { control, expect, expectTabs, follow, returnToForeground, signIn, tabs, test } from './test.ts';

test.describe('a creator on a new Android phone', () => {
  test.use({ isIntroduced: false, isSignedIn: false });

  test('is asked about notifications alone, and once; a link waits behind the question', async ({ page, creator }) => {
    await page.goto('/?os=android#link=corvessa://analytics');
    await signIn(page, creator);
    await page.getByTestId('skip-button').click();
    // The fourth tab is where the analytics link leads, so it was kept while the question was open
    // and followed after the skip.
    await expect(tabs(page).nth(3)).toHaveAttribute('aria-selected', 'true');
    await page.reload();
    await expectTabs(page);
  });
});

test.describe('a creator of three days', () => {
  test.use({ story: 'beginner' });

  test('is invited to the shop until its tab was opened once', async ({ page, creator }) => {
    const invitation = page.getByRole('button', { name: /Apply to Shops/ });
    await page.goto('/');
    await expect(page.getByTestId('tab-bar-badge')).toBeVisible();
    await expect(invitation).toBeVisible();
    await tabs(page).nth(2).click();
    // Fails if the invitation covers the button.
    await page.getByRole('button', { name: 'Edit Profile' }).click({ trial: true });
    await tabs(page).first().click();
    // Holding the save proves that the invitation goes away on the press itself and doesn't wait
    // for the service.
    const saving = await hold(page, 'SetCommerceOnboardingTabBadge');
    await invitation.click();
    await expect(tabs(page).nth(1)).toHaveAttribute('aria-selected', 'true');
    await saving.sent;
    await expect(invitation).toBeHidden();
    await saving.release();
    await expect
      .poll(() => control('sent', { operation: 'SetCommerceOnboardingTabBadge', user: creator.email }))
      .toHaveLength(1);

    await page.reload();
    // Waits for the loaded screen first, because a count of 0 would also be true of a page that is
    // still blank.
    await expect(page.getByText('Add New Link')).toBeVisible();
    await expect(page.getByTestId('tab-bar-badge').or(invitation)).toHaveCount(0);
  });
});

test('a returning creator sees no welcome on the way to the tabs', async ({ page }) => {
  const user = await hold(page, 'GetUser');
  await page.goto('/');
  await user.sent;
  // Gives the app 30 frames in which it could wrongly show something. count() then looks once,
  // whereas a retrying assertion would hide a brief flash.
  await frames(page, 30);
  expect(await page.getByTestId('login-button').or(tabs(page)).count()).toBe(0);
  await user.release();
  await expectTabs(page);
});

test.describe(() => {
  test.use({ isSignedIn: false });

  test('a link waits for the sign-in, is followed once, and opens tabs and screens afterwards', async ({
    page,
    creator,
  }) => {
    await page.goto('/#link=corvessa://settings/seo');
    await signIn(page, creator);
    await expect(page.getByRole('heading', { name: 'SEO' }).first()).toBeVisible();
    // After the reload the first tab is selected, so the link that was waiting for the sign-in
    // isn't followed a second time.
    await page.reload();
    await expect(tabs(page).first()).toHaveAttribute('aria-selected', 'true');

    await follow(page, 'https://corvessa.com/links/add');
    await expect(page.getByRole('heading', { name: 'Add New Link' }).first()).toBeVisible();
    await follow(page, 'corvessa://analytics');
    await expect(tabs(page).nth(3)).toHaveAttribute('aria-selected', 'true');
    // A link to a foreign host has to be ignored: the analytics tab opened just before stays
    // selected.
    await follow(page, 'https://elsewhere.example/shop');
    await expect(tabs(page).nth(3)).toHaveAttribute('aria-selected', 'true');
  });
});

test('the other tab layout comes and goes while the app runs, and links find its tabs', async ({ page, creator }) => {
  const show = async (variant: string) => {
    await control('setFlags', { configs: { mobile_bottom_tab_style: { variant } }, user: creator.email });
    await returnToForeground(page);
  };
  await page.goto('/');
  await expect(tabs(page).first()).toHaveText('Links');
  await show('icon_with_text');
  await expect(tabs(page).first()).toHaveText('Link in bio');
  // Leaves the first tab, so that the profile link has something to change.
  await tabs(page).nth(3).click();
  await follow(page, 'corvessa://profile');
  await expect(tabs(page).first()).toHaveAttribute('aria-selected', 'true');
  await show('control');
  await expect(tabs(page).first()).toHaveText('Links');
});

test('an outage or a forced update replaces the app, and links wait for it', async ({ page, creator }) => {
  const announce = (config: object) =>
    control('setFlags', { configs: { mobile_app_config: config }, user: creator.email });
  await page.clock.install();
  await page.goto('/');
  await expectTabs(page);

  // Both conditions hold here, and the update has to win over the outage. With the minimum lowered
  // to 1.0.0 below, only the outage is left.
  await announce({ minimumVersion: '99.0.0', showOutage: true });
  await returnToForeground(page);
  await expect(page.getByTestId('update-app-button')).toBeVisible();
  await announce({ minimumVersion: '1.0.0', showOutage: true });
  await returnToForeground(page);
  await expect(page.getByRole('heading', { name: /undergoing maintenance/ })).toBeVisible();
  await follow(page, 'corvessa://analytics');
  await expect(tabs(page)).toHaveCount(0);

  await announce({ minimumVersion: '1.0.0', showOutage: false });
  // The app isn't brought to the foreground this time: it has to notice the end of the outage by
  // itself within 30 seconds, and then follow the link it kept.
  await page.clock.fastForward('00:30');
  await expect(tabs(page).nth(3)).toHaveAttribute('aria-selected', 'true');
});

test('opening and closing the add-link screen is tracked, without the deep link’s parameters', async ({ page }) => {
  await page.goto('/');
  // Recording starts once the tabs are there, so requests from the app's start are mostly left
  // out.
  await expectTabs(page);
  const events: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/sink/ingress')) events.push(request.postData() ?? '');
  });
  await follow(page, 'corvessa://links/add?secret=1');
  await page.getByTestId('HeaderBack').click();
  await expect(tabs(page).first()).toBeVisible();

  // All parts have to occur in one and the same request body; matches spread over several don't
  // count.
  const has = (...parts: string[]) => events.some((event) => parts.every((part) => event.includes(part)));
  await expect.poll(() => has('"BuilderViewed"', '"source":"Corvessa.AddNewLink"')).toBe(true);
  await expect.poll(() => has('"AdminAddLinkPanelToggled"', '"panelState":"opened"')).toBe(true);
  await expect.poll(() => has('"AdminAddLinkPanelToggled"', '"panelState":"closed"')).toBe(true);
  await expect.poll(() => has('"ScreenViewedGolden"', '"screenTitle":"Links Builder"')).toBe(true);
  // Comes last, when the polls above have seen the expected events arrive. Earlier, the list could
  // be free of the parameter just because it was empty.
  expect(has('secret')).toBe(false);
});

test('the dark mode is a switch of its own, and stays as it was set', async ({ page }) => {
  const darkMode = page.getByRole('switch', { name: 'Dark Mode' });
  await page.goto('/');
  await tabs(page).last().click();
  await darkMode.click();
  await expect(darkMode).toBeChecked();
  await page.reload();
  await tabs(page).last().click();
  await expect(darkMode).toBeChecked();
  // The switch must not also be offered as a button of the same name.
  await expect(page.getByRole('button', { name: 'Dark Mode' })).toHaveCount(0);
  await darkMode.click();
  await expect(darkMode).not.toBeChecked();
});
