/**
 * Takes a picture of every story of the kit in both schemes, and puts them on one sheet a scheme.
 *
 *   npm run catalogue:pictures            every story
 *   npm run catalogue:pictures Alert Tab  stories whose name contains one of these
 */
import { spawn } from 'node:child_process';
import { mkdir, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';

const server = 'http://localhost:8090';
const bundle = `${server}/src/modules/common/catalogue/storyPage.bundle?platform=web&dev=true&hot=false`;
const page = `<!doctype html><meta name="viewport" content="width=device-width"><style>html,body,#root{height:100%;margin:0}
#root{display:flex}</style><div id="root"></div><script src="${bundle}"></script>`;
const folder = process.env.CATALOGUE_FOLDER ?? join(tmpdir(), 'catalogue');
const wanted = process.argv.slice(2).map((word) => word.toLowerCase());

const stopServer = await ensureServer();
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
try {
  const names = (await storyNames()).filter(
    (name) => !wanted.length || wanted.some((word) => name.toLowerCase().includes(word)),
  );
  await mkdir(folder, { recursive: true });
  for (const scheme of ['light', 'dark']) {
    const pictures = await takePictures(names, scheme);
    console.log(await putOnSheet(pictures, scheme));
  }
} finally {
  await browser.close();
  stopServer();
}

/** Uses a running server, or starts one for as long as this takes. */
async function ensureServer() {
  const answers = () =>
    fetch(`${server}/status`).then(
      (answer) => answer.ok,
      () => false,
    );
  if (await answers()) return () => {};
  const child = spawn('npx', ['expo', 'start', '--web', '--localhost', '--port', new URL(server).port], {
    stdio: 'ignore',
    detached: true,
    env: {
      ...process.env,
      EXPO_PUBLIC_CATALOGUE: 'true',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      STORYBOOK_DISABLE_TELEMETRY: '1',
      CI: '1',
    },
  });
  while (!(await answers())) await new Promise((resolve) => setTimeout(resolve, 300));
  return () => process.kill(-child.pid);
}

async function openPage(scheme) {
  const tab = await browser.newPage({
    viewport: { width: 390, height: 844 },
    colorScheme: scheme,
    reducedMotion: 'reduce',
  });
  tab.on('pageerror', (error) => console.error(`${tab.url().split('#')[1] ?? ''}: ${error.message.split('\n')[0]}`));
  await tab.route(`${server}/`, (route) => route.fulfill({ contentType: 'text/html', body: page }));
  await tab.goto(`${server}/`);
  await tab.getByTestId('stories').waitFor({ timeout: 180_000 });
  return tab;
}

async function storyNames() {
  const tab = await openPage('light');
  const text = await tab.getByTestId('stories').innerText();
  await tab.close();
  return text.split('\n').filter(Boolean);
}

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
  await tab.evaluate((address) => (window.location.hash = address), `${name}/${scheme}`);
  const story = tab.getByTestId('story');
  await story.waitFor({ timeout: 10_000 }).catch(() => console.error(`${name} shows nothing`));
  await tab.evaluate(() => document.fonts.ready);
  await tab.waitForTimeout(350);
  const path = join(folder, `${name.replaceAll('/', '-')}-${scheme}.png`);
  // Sheets, dialogs and toasts stand outside the story: they need the whole screen.
  const hasOverlay = await tab
    .locator('[role=dialog], [role=alertdialog], [data-testid=action-sheet-wrapper-view]')
    .count();
  return hasOverlay || !(await story.count()) ? tab.screenshot({ path }) : story.screenshot({ path });
}

async function putOnSheet(pictures, scheme) {
  const figures = pictures.map(
    ({ name, picture }) =>
      `<figure><figcaption>${name}</figcaption><img src="data:image/png;base64,${picture.toString('base64')}"></figure>`,
  );
  const columns = Math.min(6, Math.max(1, Math.ceil(Math.sqrt(pictures.length))));
  const tab = await browser.newPage({ viewport: { width: columns * 406 + 16, height: 600 } });
  const colors = scheme === 'dark' ? 'background:#444;color:#fff' : 'background:#ccc;color:#000';
  await tab.setContent(`<style>body{margin:16px;columns:${columns};column-gap:16px;font:600 13px sans-serif;${colors}}
figure{margin:0 0 16px;break-inside:avoid}img{display:block;width:100%}</style>${figures.join('')}`);
  const path = join(folder, `${scheme}.png`);
  await tab.screenshot({ path, fullPage: true });
  await tab.close();
  return path;
}
