/*
 * Checks the analytics screen with charts that fail at first, with an account that has no
 * visitors, and with a link to a single chart. The first two tests walk through the same table,
 * opening one tab after the other. Refusals and the audience are set before the page is opened, so
 * that they are in place when the queries go out.
 */
import { control, expect, test } from './test.ts';

/** Each chart's button and query, and the title of its empty card. */
const charts = [
  ['Activity', 'GetAccountActivityAnalytics', 'No activity data'],
  ['Top Links', 'GetAccountLinkAnalytics', 'No top performing links data'],
  ['Subscribers', 'GetSubscribersAnalytics', 'No subscriber data'],
  ['Locations', 'GetAccountLocationsAnalytics', 'No location data'],
  ['Referrers', 'GetAccountReferrersAnalytics', 'No referral data'],
  ['Devices', 'GetAccountDevicesAnalytics', 'No device data'],
  ['Social Icons', 'GetAccountSocialIconsAnalytics', 'No social icon data'],
  ['Mailing List', 'GetAccountSignupsAnalytics', 'No email data'],
] as const;

const TIME_ZONE = 'Europe/Lisbon';
/**
 * The Swedish locale writes a date as YYYY-MM-DD, the form in which the calendar's days are looked
 * up below. At noon on 15 March, dayBefore(10) ends in 03-05.
 */
const dayBefore = (days: number) =>
  new Date(Date.now() - days * 24 * 60 * 60 * 1000).toLocaleDateString('sv', { timeZone: TIME_ZONE });

// As the creator's account, or the last day could be missing.
test.use({ timezoneId: TIME_ZONE });

test('every chart that fails shows its figures after "Try Again"', async ({ page, creator: { email: user } }) => {
  // Charts show their figures in different elements. As `toBeVisible` accepts a single match only,
  // the figures of two charts at once would fail.
  const figures = page.getByTestId(/^(CommonBarChart|PieChart|ListView)$/).or(page.getByRole('table'));
  for (const [, operation] of charts) await control('refuse', { operation, user, message: 'Not now' });
  await page.goto('/#link=corvessa://analytics');
  for (const [name] of charts) {
    await page.getByRole('tab', { name, exact: true }).click();
    await expect(page.getByRole('heading', { name: "Couldn't load data" })).toBeVisible();
    await expect(figures).toHaveCount(0);
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(figures).toBeVisible();
  }
});

test('a page that nobody has visited has empty charts', async ({ page, creator: { email: user } }) => {
  await control('setAudience', { user, visitors: 'none' });
  await page.goto('/#link=corvessa://analytics');
  for (const [name, , title] of charts) {
    await page.getByRole('tab', { name, exact: true }).click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
  }
});

test('a link opens a chart, which follows the chosen range', async ({ page }) => {
  await page.goto('/#link=corvessa://analytics?activeChart=mailing-list-integrations');
  const chart = page.getByRole('slider', { name: 'Mailing List Integrations' });
  // A chart that is merely somewhere on the page isn't enough: the link has to scroll all of it
  // into view.
  await expect(chart).toBeInViewport({ ratio: 1 });
  await expect(chart).toHaveAttribute('aria-valuemax', '6');

  await page.getByRole('button', { name: / to / }).click();
  await page.getByTestId(dayBefore(10)).click();
  await page.getByTestId(dayBefore(1)).click();
  await page.getByTestId('save').click();
  // The slider counts from zero. The days from 10 to 1 before today are ten, so its last position
  // is 9.
  await expect(chart).toHaveAttribute('aria-valuemax', '9');
  await expect(page.getByRole('radio', { name: 'Weekly' })).toBeVisible();

  await chart.press('ArrowRight');
  // A finger on the chart can still scroll the page.
  await expect(chart).toHaveCSS('touch-action', 'pan-y');
});
