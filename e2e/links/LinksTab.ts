import type { JSHandle, Locator, Page } from '@playwright/test';
import { frames } from '../hold.ts';
import { saved } from '../saved.ts';
import { expect, turnWheel } from '../test.ts';
import { watchList } from './watchList.ts';

type Point = { x: number; y: number };

/** Page object for the links tab. Rows are identified by their titles. */
export class LinksTab {
  readonly #page: Page;
  #watched: JSHandle<ReturnType<typeof watchList>>;

  private constructor(page: Page, watched: JSHandle<ReturnType<typeof watchList>>) {
    this.#page = page;
    this.#watched = watched;
  }

  static async of(page: Page): Promise<LinksTab> {
    return new LinksTab(page, await page.evaluateHandle(watchList));
  }

  async reload(): Promise<void> {
    await this.#page.reload();
    this.#watched = await this.#page.evaluateHandle(watchList);
  }

  /** The rows on the screen, from the top. */
  rows = (): Promise<string[]> => this.#watched.evaluate(({ rows }) => rows);

  /** Every toast so far. */
  toasts = (): Promise<string[]> => this.#watched.evaluate(({ toasts }) => toasts);

  async expectTop(rows: string[]): Promise<void> {
    await expect.poll(async () => (await this.rows()).slice(0, rows.length)).toEqual(rows);
  }

  /** Asserts that the list begins with these rows in every frame while `action` runs. */
  async expectTopThroughout(rows: string[], action: () => Promise<unknown>): Promise<void> {
    await this.expectTop(rows);
    await this.#watched.evaluate(({ history }) => history.splice(0));
    await action();
    const history = await this.#watched.evaluate((watched) => watched.history);
    for (const shown of history) expect(shown.slice(0, rows.length)).toEqual(rows);
  }

  row(title: string): Locator {
    const named = this.#page.getByRole('button').locator(':scope > :first-child', { hasText: title });
    return this.#page.getByTestId('linkListItemContainer').filter({ has: named, visible: true }).first();
  }

  press = (name: string): Promise<void> => this.#page.getByRole('button', { name, exact: true }).click();

  flip = (title: string): Promise<void> => this.row(title).getByRole('switch').click();

  /** Swipes a row open, presses the red button under it and chooses from the sheet. */
  async remove(title: string, choice: string, clickCount = 1): Promise<void> {
    await (await this.swipeToBin(title)).click();
    await this.choose(choice, clickCount);
  }

  /** Swipes a row open and returns the red button under it. */
  async swipeToBin(title: string): Promise<Locator> {
    const cover = this.#page.getByTestId('open-row-cover');
    // A browser that stalls at the wrong moment takes the swipe for a long press, which changes nothing.
    await expect(async () => {
      await expect(this.lifted).toHaveCount(0);
      if (await cover.isVisible()) return;
      await this.#swipe(await this.#pointAt(this.row(title).getByRole('button').first()));
      await expect(cover).toBeVisible({ timeout: 2000 });
    }).toPass();
    return this.#page.getByRole('button', { name: new RegExp(`^(Archive|Delete.*): ${title}`) });
  }

  async #swipe({ x, y }: Point): Promise<void> {
    const session = await this.#page.context().newCDPSession(this.#page);
    const mouse = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', distance: number) =>
      session.send('Input.dispatchMouseEvent', { type, x: x - distance, y, button: 'left', clickCount: 1 });
    // Sent together: on a busy machine the pause between them would count as a long press and lift the row.
    await Promise.all([mouse('mousePressed', 0), mouse('mouseMoved', 30)]);
    for (const distance of [60, 110, 170]) await mouse('mouseMoved', distance);
    await mouse('mouseReleased', 170);
    await session.detach();
  }

  async choose(choice: string, clickCount = 1): Promise<void> {
    const sheet = this.#page.getByRole('dialog');
    await sheet.getByRole('button', { name: choice, exact: true }).click({ clickCount });
    await expect(sheet).toHaveCount(0);
  }

  grip = (title: string): Promise<Point> => this.#pointAt(this.row(title).getByRole('slider'));

  /** Drags a row by its grip to just above or below another row. */
  async drag(title: string, side: 'above' | 'below', other: string): Promise<void> {
    const { mouse } = this.#page;
    const { x, y } = await this.grip(title);
    const [own, target] = [await boxOf(this.row(title)), await boxOf(this.row(other))];
    const edge = side === 'above' ? target.y : target.y + target.height + ROW_SPACING;
    const distance = edge - own.y - (edge > own.y ? own.height + ROW_SPACING : 0);
    await mouse.down();
    await mouse.move(x, y + Math.sign(distance) * 8, { steps: 2 });
    await expect(this.lifted).toBeVisible();
    // A lifted collection folds, which pulls up the rows below it.
    await this.waitUntilStable(other);
    const folded = distance > 0 ? target.y - (await boxOf(this.row(other))).y : 0;
    await mouse.move(x, y + distance - folded, { steps: 8 });
    await mouse.up();
    await expect(this.lifted).toHaveCount(0);
  }

  get lifted(): Locator {
    return this.#page.getByTestId('lifted-row');
  }

  /** Scrolls down until a row is visible. Returns every row seen on the way, in order. */
  async scrollTo(title: string): Promise<string[]> {
    const seen = new Set<string>();
    await this.#page.mouse.move(195, 500);
    await expect(async () => {
      for (const row of await this.rows()) seen.add(row);
      if ([...seen].some((row) => row.includes(title))) return;
      await this.scroll(250);
      throw new Error(`No row "${title}" below ${[...seen].join(', ')}`);
    }).toPass({ intervals: [0], timeout: 30_000 });
    return [...seen];
  }

  async pull(): Promise<void> {
    await this.#page.mouse.move(195, 500);
    await this.scroll(-600);
  }

  saved = (): Promise<void> => saved(this.#page);

  /** Waits until the list has stopped scrolling. */
  async waitUntilStable(title: string): Promise<void> {
    await (await this.row(title).elementHandle())?.waitForElementState('stable');
  }

  async scroll(distance: number): Promise<void> {
    await turnWheel(this.#page, distance);
    await frames(this.#page, 5);
  }

  /** Hovers over the element and returns its centre. Rows still move while those above them are being measured. */
  async #pointAt(element: Locator): Promise<Point> {
    await expect(async () => {
      expect(await element.evaluate(isAnimating)).toBe(false);
      const before = await boxOf(element);
      await element.hover();
      expect(await boxOf(element)).toEqual(before);
    }).toPass({ intervals: [0] });
    const { x, y, width, height } = await boxOf(element);
    return { x: x + width / 2, y: y + height / 2 };
  }
}

const ROW_SPACING = 8;

/** Playwright's own stability check misses an animation that has only just started. */
function isAnimating(element: Element): boolean {
  for (let ancestor: Element | null = element; ancestor; ancestor = ancestor.parentElement) {
    if (ancestor.getAnimations().some(({ playState }) => playState === 'running')) return true;
  }
  return false;
}

async function boxOf(element: Locator) {
  const box = await element.boundingBox();
  if (!box) throw new Error('Not on the screen');
  return box;
}
