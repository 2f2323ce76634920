/*
 * Follows one session in a desktop window, where the app runs in an iframe. The steps share one
 * page and build on each other: the reload needs the session from signing in, and later steps go
 * on from the screen that earlier ones have left. `page` stands for the outer document, the mouse
 * and the window, `app` for what is inside the frame.
 */
import type { Locator } from '@playwright/test';
import { expect, follow, signIn, test } from './test.ts';

const WINDOW = { width: 1400, height: 900 };
/**
 * The frame is centred in WINDOW: (1400 - 390) / 2 is 505, and (900 - 844) / 2 is 28. Another
 * window size needs other values here.
 */
const PHONE = { x: 505, y: 28, width: 390, height: 844 };

test.use({ viewport: WINDOW, isSignedIn: false });

// In full screen a browser opens the log-in as a tab. Its callback page is then wide too, and must not be framed.
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // The replacement passes on two arguments and drops the third, the window features, which
    // would ask for a popup of a certain size.
    const { open } = window;
    window.open = (url, target) => open(url, target);
  }),
);

test('in a desktop window the app runs in a phone-sized frame, and takes it for its window', async ({
  page,
  creator,
}) => {
  const frame = page.locator('iframe');
  const app = frame.contentFrame();
  const tabs = app.getByTestId('tab-bar-button');
  const dialog = app.getByRole('dialog');

  await test.step('signing in, with a link and a query that wait for it', async () => {
    await page.goto('/?os=android#link=corvessa://analytics', { waitUntil: 'commit' });
    await signIn(page, creator, app);
    await expect(tabs.nth(3)).toHaveAttribute('aria-selected', 'true');
    // The link is gone from the address once it has been followed, while the query stays. That is
    // why the reload below starts on the first tab.
    await expect(page).toHaveURL('/?os=android');
    expect(await page.evaluate(() => sessionStorage.getItem('platform'))).toBe('android');
    expect(await frame.boundingBox()).toEqual(PHONE);
    await expect(page.locator('script[src]')).toHaveCount(0);
  });

  await test.step('a reload keeps the session, drops the link and focuses the app', async () => {
    await page.reload({ waitUntil: 'commit' });
    await expect(app.getByText('New from the kiln')).toBeVisible();
    await expect(tabs.first()).toHaveAttribute('aria-selected', 'true');
    await expect(frame).toBeFocused();
  });

  await test.step('a drag goes on beside the frame', async () => {
    await app.getByRole('slider').first().hover();
    await page.mouse.down();
    // First to x = 535, inside the frame, where the row is lifted. The next move goes to x = 100,
    // left of the frame's edge at 505, and the release there must still reach the app.
    await page.mouse.move(PHONE.x + 30, 600, { steps: 5 });
    await expect(app.getByTestId('lifted-row')).toBeVisible();
    await page.mouse.move(100, 600, { steps: 5 });
    await page.mouse.up();
    await expect(app.getByTestId('lifted-row')).toHaveCount(0);
  });

  await test.step('a dialog stays within it, and keeps the keyboard after a click beside it', async () => {
    await tabs.last().click();
    await app.getByRole('button', { name: 'Log out' }).click();
    await expectWithinPhone(dialog.getByRole('button', { name: 'Log out' }));
    // A click out here could move the focus to the outer page, and Escape would then miss the
    // dialog.
    await page.mouse.click(100, 100);
    await page.keyboard.press('Escape');
    await expect(dialog).toHaveCount(0);
  });

  await test.step('the page around it follows the dark mode', async () => {
    await app.getByRole('switch', { name: 'Dark Mode' }).click();
    await expect(page.locator('html')).toHaveCSS('color-scheme', 'dark');
  });

  await test.step('a link reaches the running app', async () => {
    // Unlike a locator, a handle stays with this very element. Had the link restarted the app, the
    // old root would be gone and the check below would fail.
    const running = await app.locator('#root').elementHandle();
    await follow(page, 'corvessa://settings/seo');
    await expect(app.getByRole('heading', { name: 'SEO' }).first()).toBeVisible();
    expect(await running?.isVisible()).toBe(true);
  });

  await test.step('the frame shrinks with the window', async () => {
    // The frame was 844 high, so it fits into 640 only if it gets smaller.
    await page.setViewportSize({ width: 1280, height: 640 });
    await expect(frame).toBeInViewport({ ratio: 1 });
  });
});

async function expectWithinPhone(element: Locator): Promise<void> {
  await expect(element).toBeInViewport({ ratio: 1 });
  // Evaluated inside the frame, so these are the sizes that the app itself sees.
  expect(await element.evaluate(() => [innerWidth, innerHeight])).toEqual([PHONE.width, PHONE.height]);
}
