/**
 * Takes a screenshot of every story of the kit in both colour schemes, and lays them out on contact sheets.
 *
 *   npm run catalogue:pictures            every story
 *   npm run catalogue:pictures Alert Tab  stories whose name contains one of these
 *   CATALOGUE_PLATFORM=android npm run …  with Android's styles
 */
import { chromium } from '@playwright/test';
import { spawn } from 'node:child_process';
import { mkdir } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findBrowser } from './browser.mjs';

const server = 'http://localhost:8090';
const pageUrl = `${server}/?os=${process.env.CATALOGUE_PLATFORM ?? 'ios'}`;
const bundle = `${server}/src/modules/common/catalogue/storyPage.web.bundle?platform=web&dev=true&hot=false`;
const page = `<!doctype html><meta name="viewport" content="width=device-width"><style>html,body,#root{height:100%;margin:0}
#root{display:flex}</style><div id="root"></div><script src="${bundle}"></script>`;
const folder = process.env.CATALOGUE_FOLDER ?? join(tmpdir(), 'catalogue');
const wanted = process.argv.slice(2).map((word) => word.toLowerCase());

/**
 * The order matters: the bundle can only be fetched from a running server, and buildStories calls
 * stopServer itself because it runs before the try block.
 */
const stopServer = await ensureServer();
await buildStories();
const browser = await chromium.launch({ executablePath: findBrowser() });
try {
  const names = (await storyNames()).filter(
    (name) => !wanted.length || wanted.some((word) => name.toLowerCase().includes(word)),
  );
  await mkdir(folder, { recursive: true });
  for (const scheme of ['light', 'dark']) {
    const pictures = await takePictures(names, scheme);
    console.log((await putOnSheets(pictures, scheme)).join('\n'));
  }
} finally {
  await browser.close();
  stopServer();
}

/** Uses a running server, or starts one for as long as this takes. */
async function ensureServer() {
  // A refused connection counts as not up, so the polling below can go on instead of throwing.
  const isUp = () =>
    fetch(`${server}/status`).then(
      (response) => response.ok,
      () => false,
    );
  // A server that was already running is left alone at the end: its stop function does nothing.
  if (await isUp()) return () => {};
  // Detached makes the child the leader of its own process group. The negative pid below then
  // signals the whole group, including the processes that the child started.
  const child = spawn(process.execPath, [join(import.meta.dirname, 'catalogue.mjs'), '--web', '--localhost'], {
    stdio: 'ignore',
    detached: true,
    env: { ...process.env, CI: '1' },
  });
  while (!(await isUp())) {
    if (child.exitCode !== null) throw new Error('The catalogue did not start: `npm run catalogue` shows why.');
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
  return () => child.pid && process.kill(-child.pid);
}

/** Exits with Metro's error if bundling fails; a page without its script would only time out. */
async function buildStories() {
  const response = await fetch(bundle);
  const text = await response.text();
  if (response.ok) return;
  stopServer();
  console.error(JSON.parse(text).message);
  process.exit(1);
}

async function openPage(scheme) {
  const tab = await browser.newPage({
    viewport: { width: 390, height: 844 },
    colorScheme: scheme,
    reducedMotion: 'reduce',
  });
  // The part after # names the story on show, so an error is printed with the story that caused
  // it.
  tab.on('pageerror', (error) => console.error(`${tab.url().split('#')[1] ?? ''}: ${error.message.split('\n')[0]}`));
  // Answers the page's address with the markup above instead of asking the server. The page still
  // has the server's origin, and its script comes from there.
  await tab.route(pageUrl, (route) => route.fulfill({ contentType: 'text/html', body: page }));
  await tab.goto(pageUrl);
  await tab.getByTestId('stories').waitFor({ timeout: 60_000 });
  return tab;
}

async function storyNames() {
  const tab = await openPage('light');
  const text = await tab.getByTestId('stories').innerText();
  await tab.close();
  // The list shows one name per line; blank lines are dropped.
  return text.split('\n').filter(Boolean);
}

/**
 * Three tabs take names from one queue. Taking a name is synchronous, so no two tabs get the same
 * one. They finish in any order, so the pictures are collected by name and returned in the order
 * of the names.
 */
async function takePictures(names, scheme) {
  const waiting = [...names];
  const pictures = new Map();
  const work = async () => {
    const tab = await openPage(scheme);
    for (let name = waiting.shift(); name; name = waiting.shift())
      pictures.set(name, await takePicture(tab, name, scheme));
    await tab.close();
  };
  await Promise.all([work(), work(), work()]);
  return names.map((name) => ({ name, picture: pictures.get(name) }));
}

async function takePicture(tab, name, scheme) {
  // Changing only the hash, to Alert/dark for example, switches the story without loading the page
  // and its bundle again.
  await tab.evaluate((hash) => (window.location.hash = hash), `${name}/${scheme}`);
  const story = tab.getByTestId('story');
  // A story that never appears is reported but doesn't end the run: its count is zero below, so
  // the whole screen is taken instead.
  await story.waitFor({ timeout: 10_000 }).catch(() => console.error(`${name} shows nothing`));
  await tab.evaluate(() => document.fonts.ready);
  // The page lists the labels that have to be pressed before the picture, each a button or a
  // radio.
  for (const button of await tab.getByTestId('press-first').allTextContents())
    await story
      .getByRole('button', { name: button })
      .or(story.getByRole('radio', { name: button }))
      .first()
      .click();
  await tab.waitForTimeout(350);
  // A slash in a story's name would otherwise point into a subfolder.
  const path = join(folder, `${name.replaceAll('/', '-')}-${scheme}.png`);
  // Sheets, dialogs and toasts render outside the story: they need the whole screen.
  const hasOverlay = await tab.locator('[role=dialog], [role=alertdialog]').count();
  // Both calls write the file and also return its bytes, which the sheets are built from.
  return hasOverlay || !(await story.count()) ? tab.screenshot({ path }) : story.screenshot({ path });
}

/** As many sheets as it takes to keep each readable. */
async function putOnSheets(pictures, scheme) {
  const tab = await browser.newPage({ viewport: { width: 1560, height: 1500 } });
  const colors = scheme === 'dark' ? 'background:#444;color:#fff' : 'background:#ccc;color:#000';
  const paths = [];
  for (const columns of arrange(pictures)) {
    await tab.setContent(`<!doctype html><style>body{display:flex;align-items:start;gap:12px;margin:12px;${colors};font:600 12px sans-serif}
div{width:298px}img{display:block;width:100%;margin-bottom:12px}</style>
${columns.map((column) => `<div>${column.map(figure).join('')}</div>`).join('')}`);
    const path = join(folder, `${scheme}-${paths.length + 1}.png`);
    await tab.screenshot({ path, fullPage: true });
    paths.push(path);
  }
  await tab.close();
  return paths;
}

function figure({ name, picture }) {
  // Embedding the bytes lets the sheet show its pictures without loading any files.
  return `${name}<img src="data:image/png;base64,${picture.toString('base64')}">`;
}

/** Five columns per sheet; each picture goes into the shortest. */
function arrange(pictures) {
  const sheets = [];
  let heights = [];
  for (const entry of pictures) {
    const { picture } = entry;
    // A PNG's header holds the width at byte 16 and the height at byte 20. Scaled to the column's
    // 298 pixels, a 390 by 844 picture counts as 27 + 645 = 672, so two fit in a column and the
    // eleventh such picture starts a new sheet.
    const height = 27 + (298 * picture.readUInt32BE(20)) / picture.readUInt32BE(16);
    let column = heights.indexOf(Math.min(...heights));
    // Before the first sheet there are no heights, so the index is -1 and a sheet is opened. A
    // picture taller than 1500 still goes into an empty column, as a new sheet would give it no
    // more room.
    if (column < 0 || (heights[column] > 0 && heights[column] + height > 1500)) {
      heights = [0, 0, 0, 0, 0];
      sheets.push(heights.map(() => []));
      column = 0;
    }
    heights[column] += height;
    sheets.at(-1)[column].push(entry);
  }
  return sheets;
}
