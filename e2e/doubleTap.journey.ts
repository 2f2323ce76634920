/*
 * Taps twice in quick succession on controls that open, close or move something, and checks that
 * only the first tap counts. tapTwice sends raw touch events to a fixed point, so the second tap
 * hits whatever is there by then. What a stray tap would have added or changed shows in the
 * requests that the service has received, or in a step of the onboarding that is skipped.
 */
import type { Locator, Page } from '@playwright/test';
import { LinksTab } from './links/LinksTab.ts';
import { control, expect, expectTabs, press, signUp, test } from './test.ts';

test.use({ hasTouch: true });

/** Taps as a finger does, which doesn't wait for the page between its two taps. */
async function tapTwice(page: Page, target: Locator): Promise<void> {
  // A trial waits until the target is visible, at rest and uncovered, but doesn't click. The raw
  // events below wait for none of this.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const screen = await page.context().newCDPSession(page);
  const point = { x: x + width / 2, y: y + height / 2 };
  // Both events are sent at once and their promises returned, so the end of the touch doesn't wait
  // for the answer to its start.
  const tap = () => [
    screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] }),
    screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
  ];
  // Not awaited yet: the second tap has to follow after 200 ms, even if the page is still busy
  // with the first. Both are awaited together below.
  const first = tap();
  await new Promise((resolve) => setTimeout(resolve, 200));
  await Promise.all([...first, ...tap()]);
  await screen.detach();
}

test('the second tap of two reaches nothing that the first one has opened, closed or moved', async ({
  page,
  creator,
}) => {
  await page.goto('/');
  const links = await LinksTab.of(page);
  const sent = async (operation: string) =>
    (await control<unknown[]>('sent', { operation, user: creator.email })).length;
  await links.expectTop(['New from the kiln: the winter glaze']);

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
  // The counts below are read once, without trying again, so saving has to be finished first.
  await links.saved();
  expect(await sent('addLink')).toBe(1);
  expect(await sent('updateLink')).toBe(0);
});

test.describe('a new creator', () => {
  test.use({ isIntroduced: false, isSignedIn: false });

  test('sees every step of the onboarding, however quickly they tap', async ({ page }) => {
    await page.goto('/');
    // The time makes the name differ from run to run, so that it isn't taken already.
    await signUp(page, `quick${Date.now()}`);
    await page.getByRole('radio', { name: 'Food & Beverage' }).click();
    await page.getByRole('radio', { name: 'Desserts' }).click();
    await tapTwice(page, page.getByTestId('continue-button'));
    // A second tap that got through would have continued past this step.
    await expect(page.getByRole('radio', { name: 'Profile image 3' })).toBeVisible();
    await tapTwice(page, page.getByTestId('continue-button'));
    // While one step gives way to the next, both can have such a button; the last one in the
    // document is taken.
    await tapTwice(page, page.getByTestId('continue-button').last());
    await page.getByTestId('turn-on-notifications-button').click();
    await page.getByTestId('allow-app-tracking-button').click();
    await expectTabs(page);
  });
});
