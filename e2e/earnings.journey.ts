/*
 * Compares the list of commissions with the total in the header, filters it, sets up payouts and
 * turns on earning for a link that was just added. Amounts are read from the texts on the screen,
 * not from the service. Where a test needs a special starting point, such as a creator without a
 * wallet, it picks another `story`.
 */
import type { Page } from '@playwright/test';
import { LinksTab } from './links/LinksTab.ts';
import { control, expect, press, tabs, test } from './test.ts';

const phone = { width: 390, height: 844 };
/**
 * Rows outside the window may not be rendered, and would then be missing from a sum or from a
 * check of all rows.
 */
const roomForAllRows = { width: 390, height: 9000 };

/**
 * The button can be in the page more than once, for example in the header of a hidden tab, so only
 * a visible one is taken.
 */
const total = (page: Page) => page.getByRole('button', { name: /^Earnings: / }).filter({ visible: true });
const sales = (page: Page) => page.getByRole('button', { name: /Commission - / });

async function worthOf(page: Page): Promise<number> {
  // A text with "$12.50" gives 12.5. One without an amount gives NaN, which turns the whole sum
  // into NaN instead of being left out.
  const amounts = (await sales(page).allTextContents()).map((text) => Number(/\$([\d.]+)/.exec(text)?.[1]));
  // Adding binary fractions leaves small errors: 0.1 + 0.2 is 0.30000000000000004. Rounded to
  // cents, the sum can be compared exactly.
  return Number(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(2));
}

test('the activity lists every commission once, and can be filtered', async ({ page }) => {
  await page.goto('/');
  // Read before the click leaves this screen. `slice(1)` drops the currency sign, which Number
  // can't parse.
  const earned = Number((await total(page).textContent())?.slice(1));
  await total(page).click();
  await expect(sales(page).first()).toBeVisible();
  await page.setViewportSize(roomForAllRows);
  // worthOf reads the rows once and doesn't wait, so the list has to be filled down to a payout
  // first.
  await expect(page.getByText('Payout via Stripe').first()).toBeVisible();
  expect(await worthOf(page)).toBe(earned);

  await page.setViewportSize(phone);
  await press(page, 'Status');
  // The boxes start out ticked, so clicking these four leaves only the paid commissions.
  for (const status of ['Pending', 'Retracted', 'Approved', 'Locked']) {
    await page.getByRole('checkbox', { name: status }).click();
  }
  await press(page, 'Done');
  await expect(sales(page).first()).toContainText('Paid');
  await page.setViewportSize(roomForAllRows);
  await expect(page.getByText('Payout via Stripe').first()).toBeVisible();
  await expect(sales(page).filter({ hasNotText: 'Paid' })).toHaveCount(0);
});

test('the button in the header selects the earnings tab where there is one', async ({ page, creator }) => {
  await control('setFlags', {
    configs: { mobile_bottom_tab_style: { variant: 'icon_with_text' } },
    user: creator.email,
  });
  await page.goto('/');
  // Starts from another tab, so that the selection has to move to the third one, where this flag
  // puts the earnings.
  await tabs(page).nth(1).click();
  await total(page).click();
  await expect(tabs(page).nth(2)).toHaveAttribute('aria-selected', 'true');
  await expect(sales(page).first()).toBeVisible();
});

test.describe('a creator without a wallet', () => {
  test.use({ story: 'beginner' });

  test('sets up payouts, and sees the balance', async ({ page, creator }) => {
    await page.goto('/');
    await tabs(page).last().click();
    await page.getByTestId('Earnings').click();
    await control('refuse', { user: creator.email, operation: 'OnboardCommerceWallet' });
    await press(page, 'Connect Corvessa Payments');
    await expect(page.getByText(/We couldn't open payments services/)).toBeVisible();
    await press(page, 'Connect Corvessa Payments');
    // A press with the mouse would be lost while the page's loading view fades.
    await page.frameLocator('iframe').getByRole('link', { name: 'Connect' }).press('Enter');
    await expect(page.getByText('Available')).toBeVisible();
    await expect(page.getByText('Set up your wallet')).toBeHidden();
  });
});

async function addLink(page: Page, url: string): Promise<void> {
  const links = await LinksTab.of(page);
  await links.press('Add New Link');
  await page.getByLabel('URL or App').fill(url);
  await links.press('Add Link');
}

test.describe('a creator whose links are all in order', () => {
  test.use({ story: 'manager' });

  test('can earn on a link that was just added', async ({ page, creator }) => {
    await page.goto('/');
    await addLink(page, 'https://www.kilnandco.example/products/everyday-mug');
    await press(page, 'Cancel');
    await addLink(page, 'https://www.kilnandco.example/products/everyday-bowl');
    await press(page, 'Enable');
    await expect(page.getByText(/Your link was updated/)).toBeVisible();
    const overrides = await control('sent', { operation: 'CreateCommerceUrlOverride', user: creator.email });
    // Two links were added, but the offer for the first was cancelled, so there is one override,
    // for the bowl.
    expect(overrides).toHaveLength(1);
  });
});
