// What is measured in one app. A site is `{ url, browser, network, storage }`.
import { extname } from 'node:path';
import { fillStorage, framesOfScroll, isInFront, recordFrames, timeFromTouch, watchForText } from './inPage.mjs';
import { control } from './service.mjs';
import { newPhonePage } from './session.mjs';

const FIRST_ROW = 'New from the kiln';
const SCROLL_PER_FRAME = 120;
export const STOREFRONT_ITEMS = 500;
/** So long that the processor's share of the start disappears in the rounding. */
const COUNTING_LATENCY = 3000;

/** Opens the app cold and waits for the first list. */
async function open({ url, browser, network, storage }, { cpuSlowdown = 1, ...latencies } = {}) {
  const page = await newPhonePage(browser);
  await page.addInitScript(fillStorage, storage);
  await page.addInitScript(watchForText, FIRST_ROW);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: cpuSlowdown });

  const requests = network.startRun(latencies);
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(() => window.textShown, undefined, { polling: 250, timeout: 120_000 });
  const { time, at } = await shown.jsonValue();
  return { page, time, requests: requests.filter((request) => request.at <= at) };
}

/** The time until the first list shows, and what was requested before it. */
export async function coldStart(site, conditions) {
  const { page, time, requests } = await open(site, conditions);
  await page.close();
  const bytesOf = (...extensions) =>
    requests
      .filter(({ path }) => extensions.length === 0 || extensions.includes(extname(path)))
      .reduce((sum, { bytes }) => sum + bytes, 0);
  return {
    time,
    requests: requests.length,
    scriptBytes: bytesOf('.js'),
    fontBytes: bytesOf('.ttf', '.otf', '.woff2'),
    allBytes: bytesOf(),
  };
}

/** How many times the start pays the latency. `usualTime` is its time without any. */
export async function roundTrips(site, { usualTime, countsPreflights }) {
  const latency = COUNTING_LATENCY;
  const { time } = await coldStart(site, { latency, preflightLatency: countsPreflights ? latency : 0 });
  return Math.round((time - usualTime) / latency);
}

/** The times of switching back to the list's tab, and the frames of one scroll to the list's end. */
export async function interactions(site, rounds) {
  const { page } = await open(site);
  const switches = [];
  for (let round = 0; round < rounds; round += 1) switches.push(await switchBack(page));
  const frames = await page.evaluate(framesOfScroll, SCROLL_PER_FRAME);
  await page.close();
  return { switches, frames };
}

/** With every link loaded: the frames while the editor opens for the first time, and while a title is typed into it. */
export async function editing(site) {
  const { page } = await open(site);
  await page.evaluate(framesOfScroll, SCROLL_PER_FRAME);
  const { x, y } = await page.getByText(/ 999$/).boundingBox();
  const opening = await framesOf(page, () => page.mouse.click(x + 5, y + 5));
  await page.getByPlaceholder('Enter title').click();
  const typing = await framesOf(page, () => page.keyboard.type(', now with a much longer title', { delay: 60 }));
  await page.close();
  return { opening, typing };
}

/** The frames while the appearance editor's sheet is dragged between its positions, and while a colour is picked. */
export async function styling(site) {
  const { page } = await open(site);
  const text = (name) => page.getByText(name, { exact: true });
  await text('Profile').last().click();
  await text('Edit Profile').click();
  await text('Themes').last().click();
  await page.getByRole('radio', { name: 'Bloom' }).waitFor();
  await page.waitForLoadState('networkidle');

  const dragging = [];
  let title = await centerOf(text('Themes').first());
  for (const target of [10, 460, 700, 500]) {
    dragging.push(...(await framesOf(page, () => drag(page, title, { ...title, y: target }))));
    const { y } = title;
    title = await centerOf(text('Themes').first());
    if (Math.abs(title.y - y) < 100) throw new Error('The sheet stayed where it was');
  }

  await text('Fonts').last().click();
  await page.getByRole('button', { name: 'Select colour' }).click();
  const panel = await page.getByLabel('Saturation and brightness').boundingBox();
  const hue = await centerOf(page.getByLabel('Hue'));
  const start = { x: panel.x + 20, y: panel.y + 20 };
  const end = { x: panel.x + panel.width - 20, y: panel.y + panel.height - 20 };
  const picking = await framesOf(page, async () => {
    await drag(page, start, end);
    await drag(page, hue, { ...hue, x: end.x });
  });
  await page.close();
  return { dragging, picking };
}

/** The frames while a chart of a year's days appears, and while a finger moves over it. */
export async function charting(site) {
  await control('setFlags', { gates: { analytics_extended_date_range_90_days: false } });
  const { page } = await open(site);
  await page.getByText('Analytics', { exact: true }).last().click();
  await page.getByText('Select up to 366 days').waitFor();

  await page.getByRole('button', { name: / to / }).click();
  const today = page.getByTestId(dayBefore(0));
  await today.hover();
  await page.mouse.wheel(0, -10_000);
  await page.getByTestId(dayBefore(365)).click();
  await page.mouse.wheel(0, 10_000);
  await today.click();
  await page.getByTestId('save').click();

  // The other charts group a year's days by month.
  const button = page.getByRole('tab', { name: 'Mailing List' });
  await button.scrollIntoViewIfNeeded();
  const { x, y } = await centerOf(button);
  const appearing = await framesOf(page, () => page.mouse.click(x, y));

  const chart = page.getByRole('slider');
  await chart.scrollIntoViewIfNeeded();
  const { width } = await chart.boundingBox();
  const center = await centerOf(chart);
  const [left, right] = [-1, 1].map((side) => ({ ...center, x: center.x + side * (width / 2 - 1) }));
  const following = await framesOf(page, () => drag(page, left, right));
  if (Number(await chart.getAttribute('aria-valuenow')) < 360) throw new Error('The finger didn’t reach the last days');
  await page.close();
  return { appearing, following };
}

/** The frames while a long storefront scrolls to its end, and while its first item is dragged down. */
export async function selling(site) {
  await control('setShop', { items: STOREFRONT_ITEMS, bannerUserGroups: [] });
  const { page } = await open(site);
  await page.getByText('Shop', { exact: true }).last().click();
  const grip = page
    .getByLabel(/^Drag to reorder/)
    .filter({ visible: true })
    .first();
  await grip.waitFor();
  await page.waitForLoadState('networkidle');
  const start = await centerOf(grip);
  const moving = await framesOf(page, () => drag(page, start, { ...start, y: start.y + 250 }));
  if ((await control('sent', { operation: 'ReorderCommerceStorefrontItem' })).length !== 1) {
    throw new Error('The item stayed where it was');
  }
  const scrolling = await page.evaluate(framesOfScroll, SCROLL_PER_FRAME);
  await page.close();
  return { moving, scrolling };
}

/** The frames while the catalogue scrolls to its end, and while a search for its products is typed. */
export async function exploring(site) {
  const { page } = await open(site);
  await page.getByText('Shop', { exact: true }).last().click();
  await page.getByRole('tab', { name: 'Explore' }).click();
  await page.getByText('Search millions of products').waitFor();
  await page.waitForLoadState('networkidle');
  const browsing = await page.evaluate(framesOfScroll, SCROLL_PER_FRAME);

  await page.getByRole('tab', { name: 'Edit' }).click();
  await page.getByRole('button', { name: 'Add', exact: true }).last().click();
  await page.getByText('Add a product to your Shop.').click();
  await page.getByRole('searchbox').last().click();
  await page.waitForLoadState('networkidle');
  const searching = await framesOf(page, () => page.keyboard.type('speckled mug', { delay: 120 }));
  await page.getByText('Speckled Mug').last().waitFor();
  await page.close();
  return { browsing, searching };
}

const dayBefore = (days) => new Date(Date.now() - days * 24 * 60 * 60 * 1000).toLocaleDateString('sv');

/** Each frame's duration during an action. Find its targets beforehand: Playwright's search would show in the frames. */
async function framesOf(page, action) {
  // A mouse that is moved by hand doesn't wait until the app takes presses again, as Playwright's clicks do.
  await page.getByTestId('press-hold').waitFor({ state: 'detached' });
  const recording = await page.evaluateHandle(recordFrames);
  await action();
  await page.waitForTimeout(1000);
  return recording.evaluate(({ stop }) => stop());
}

async function centerOf(element) {
  const { x, y, width, height } = await element.boundingBox();
  return { x: x + width / 2, y: y + height / 2 };
}

async function drag({ mouse }, start, end) {
  await mouse.move(start.x, start.y);
  await mouse.down();
  // The browser takes one step a frame. Faster, it would be a fling, which can close a sheet.
  await mouse.move(end.x, end.y, { steps: 60 });
  await mouse.up();
}

async function switchBack(page) {
  const tab = (name) => page.getByText(name, { exact: true }).last();
  const { x, y, width, height } = await page.getByText(FIRST_ROW).first().boundingBox();
  const row = { text: FIRST_ROW, x: x + width / 2, y: y + height / 2 };
  await tab('Shop').click();
  while (await page.evaluate(isInFront, row)) await page.waitForTimeout(50);
  const time = page.evaluate(timeFromTouch, row);
  await tab('Links').click();
  return time;
}
