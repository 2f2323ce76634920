/*
 * Checks that quick or badly timed presses do what the person meant, and no more. Playwright's own
 * clicks wait for the page, so `tap` measures its targets first and `tapAt` then sends raw touches
 * to those points, whatever lies there by then. Some tests expect each tap to count; others tap
 * the same spot twice and expect the second to do nothing to what the first has brought up.
 */
import type { Locator, Page } from '@playwright/test';
import { hold } from './hold.ts';
import { Editor } from './links/Editor.ts';
import { LinksTab } from './links/LinksTab.ts';
import { KILN, MUG } from './links/titles.ts';
import { saved } from './saved.ts';
import { control, expect, expectTabs, press, signUp, test } from './test.ts';

test.use({ hasTouch: true });

type Point = { x: number; y: number };

/** Taps as a finger does, which doesn't wait for the page between its taps. */
async function tap(page: Page, ...targets: Locator[]): Promise<void> {
  const points = [];
  // All points are taken before the first touch. Measuring between the taps would wait for the
  // page and follow a target that has moved.
  for (const target of targets) points.push(await pointOn(target));
  await tapAt(page, ...points);
}

/** Waits until the target can be pressed. */
async function pointOn(target: Locator): Promise<Point> {
  // A trial click does all the checks of a real one, such as being visible, at rest and uncovered,
  // but doesn't press.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

async function tapAt(page: Page, ...points: Point[]): Promise<void> {
  const screen = await page.context().newCDPSession(page);
  const touches = [];
  for (const point of points) {
    // The pause lies only between taps: two points take one pause of 200 ms, a single point none.
    if (touches.length > 0) await new Promise((resolve) => setTimeout(resolve, 200));
    // Not awaited here, because a page that is slow to handle one touch would delay the next. The
    // promises are gathered and awaited before the session is detached.
    touches.push(
      screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] }),
      screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
    );
  }
  await Promise.all(touches);
  await screen.detach();
}

/**
 * The point is the same both times, even if the target has gone after the first tap.
 */
const tapTwice = (page: Page, target: Locator) => tap(page, target, target);

test('a press that begins while a text is typed counts, although the text is saved before it ends', async ({
  page,
  creator,
}) => {
  const editor = await Editor.open(page, creator, MUG);
  const title = page.getByPlaceholder('Enter title');
  await title.fill('From clay');
  // Holding the button down for 100 ms leaves time for the field to lose focus and save before the
  // press ends.
  await page.getByRole('button', { name: 'More' }).click({ delay: 100 });
  await expect(page.getByRole('menu')).toBeVisible();
  await page.keyboard.press('Escape');

  await title.fill('From clay to mug');
  await tap(page, page.getByRole('button', { name: 'Done' }));
  await expect(page.getByTestId('link-editor')).toHaveCount(0);
  await expect.poll(async () => (await editor.stored())?.title).toBe('From clay to mug');
});

test('two taps on different tabs both count if the first one has moved nothing', async ({ page }) => {
  await page.goto('/#link=corvessa://analytics');
  const chart = (name: string) => page.getByRole('tab', { name, exact: true });
  await tap(page, chart('Top Links'), chart('Subscribers'));
  await expect(chart('Subscribers')).toHaveAttribute('aria-selected', 'true');
});

test('a tap counts right after a date’s wheel has turned, or a row has come below the screen', async ({
  page,
  creator,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const editor = await Editor.open(page, creator, MUG);
  await editor.tab('Schedule').click();
  await editor.panel.getByLabel(/^Start time,/).click();
  const day = page.getByRole('slider', { name: 'Day' });
  // Taken before the wheel turns, so the tap can follow the key at once, without the waiting in
  // `pointOn`.
  const save = await pointOn(button('Save'));
  await day.press('ArrowDown');
  await tapAt(page, save);
  await expect(day).toBeHidden();

  const accounts = await hold(page, 'GetSocialIntegrations');
  await page.goto('about:blank');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  // Taken while the accounts are still held back, so the tap comes right after their release.
  const seo = await pointOn(button('SEO'));
  await accounts.release();
  await tapAt(page, seo);
  await expect(page.getByLabel('Title', { exact: true })).toBeVisible();
});

test('the second tap of two reaches nothing that the first one has opened, closed or moved', async ({
  page,
  creator,
}) => {
  await page.goto('/');
  const links = await LinksTab.of(page);
  const sent = async (operation: string) =>
    (await control<unknown[]>('sent', { operation, user: creator.email })).length;
  await links.expectTop([KILN]);

  // The bin of a low row is where the confirmation has its red button.
  const low = 'A weekend of glazing';
  await tapTwice(page, await links.swipeToBin(low));
  await expect(page.getByRole('dialog')).toBeVisible();
  await press(page, 'Close');

  await tapTwice(page, links.row(low).getByRole('button').first());
  await expect(page.getByTestId('link-editor')).toBeVisible();
  await tapTwice(page, page.getByRole('button', { name: 'Done' }));
  await expect(page.getByTestId('link-editor')).toBeHidden();

  await tapTwice(page, page.getByRole('button', { name: 'Add Collection' }));
  // Wait for the saving to end before counting, or a late request would be missed.
  await links.saved();
  expect(await sent('addLink')).toBe(1);
  // An update would mean that the second tap had changed something in what the first one opened.
  expect(await sent('updateLink')).toBe(0);
});

test('the second tap on a sheet’s drop-down chooses nothing', async ({ page, creator }) => {
  const layout = { variant: 'PANEL_REORDERING' };
  const gates = { 'mobile-link-config-panel-header': false };
  // Has to come before `Editor.open`, which starts the app that is to run with these flags.
  await control('setFlags', { user: creator.email, gates, configs: { feature_linkeditor_dnd_v2: layout } });
  await Editor.open(page, creator, MUG);
  await press(page, 'Add to collection');
  await tapTwice(page, page.getByTestId('collection-dropdown'));
  // A visible option shows that the list opened by the first tap is still open after the second.
  await expect(page.getByTestId(/^collection-option-/).first()).toBeVisible();
});

test('the second tap on what ends another link’s redirect starts none', async ({ page, creator }) => {
  const open = async (title: string) => {
    const editor = await Editor.open(page, creator, title);
    await editor.tab('Redirect').click();
    return (name: string) => editor.panel.getByRole('button', { name, exact: true });
  };
  // The first link needs a redirect of its own, or the second one would have no other redirect to
  // disable.
  const other = await open(KILN);
  await other('Enable Redirect').click();
  await expect(other('Disable Redirect')).toBeVisible();

  const button = await open(MUG);
  await tapTwice(page, button('Disable other Redirect'));
  await saved(page);
  // Had the second tap started a redirect, the button would now read "Disable Redirect".
  await expect(button('Enable Redirect')).toBeVisible();
});

test.describe('a new creator', () => {
  // Applies to this group only, and `hasTouch` from the top of the file still holds.
  test.use({ isIntroduced: false, isSignedIn: false });

  test('sees every step of the onboarding, however quickly they tap', async ({ page }) => {
    await page.goto('/');
    await signUp(page, `quick${Date.now()}`);
    await page.getByRole('radio', { name: 'Food & Beverage' }).click();
    await page.getByRole('radio', { name: 'Desserts' }).click();
    await tapTwice(page, page.getByTestId('continue-button'));
    // Checking for this step before tapping on proves that the second tap hasn't skipped it.
    await expect(page.getByRole('radio', { name: 'Profile image 3' })).toBeVisible();
    await tapTwice(page, page.getByTestId('continue-button'));
    await tapTwice(page, page.getByTestId('continue-button').last());
    await page.getByTestId('turn-on-notifications-button').click();
    await page.getByTestId('allow-app-tracking-button').click();
    await expectTabs(page);
  });
});
