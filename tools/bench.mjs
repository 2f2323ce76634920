// `npm run bench`: how quick the app is in a browser, beside an empty app of the same stack. It is no test.
import { spawn, spawnSync } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { cpus, tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { framesOfScroll, isInFront, timeFromTouch, timeUntilShown } from './bench/inPage.mjs';
import { serveFolder } from './bench/serveFolder.mjs';
import { findBrowser } from './browser.mjs';
import { environment, prepare } from './prepare.mjs';

prepare();
const executablePath = findBrowser();
const { chromium } = await import('@playwright/test'); // not there before it is installed

const ROUNDS = 5;
const LINKS = 1000;
const SCROLL_PER_FRAME = 120;
const servicePort = 4490;
const service = `http://127.0.0.1:${servicePort}`;
const folder = await mkdtemp(join(tmpdir(), 'corvessa-bench-'));
const env = { ...environment, LOCAL_SERVICE: service, SERVICE_PORT: String(servicePort) };

build('.', 'app');
build('tools/bench/emptyApp', 'empty');
const running = spawn('node', ['service/main.ts'], { env, stdio: 'ignore' });
const browser = await chromium.launch({ executablePath });
try {
  const empty = await measure('empty', 4492, { row: 'Line 1' });
  const app = await measure('app', 4491, { row: 'New from the kiln', signIn });
  await expectAllPagesLoaded();
  const table = tableOf(app, empty);
  console.log(`\n${table}`);
  await writeFile('docs/bench.md', pageWith(table));
  spawnSync('oxfmt', ['docs/bench.md'], { env });
} finally {
  await browser.close();
  running.kill();
  await rm(folder, { recursive: true, force: true });
}

function build(project, name) {
  const { status } = spawnSync('expo', ['export', '--platform', 'web', '--output-dir', join(folder, name)], {
    cwd: resolve(project),
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) process.exit(status ?? 1);
}

/** Every figure is the middle one of several rounds, but for the frames, which are those of one scroll to the end. */
async function measure(name, port, { row, signIn: prepareUser }) {
  const site = await serveFolder(join(folder, name), port);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(site.address);
  await prepareUser?.(page);
  await page.getByText(row).first().waitFor();

  const starts = [];
  const switches = [];
  let script = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    site.takeScriptBytes();
    await page.reload({ waitUntil: 'commit' });
    starts.push(await page.evaluate(timeUntilShown, row));
    script = site.takeScriptBytes();
    switches.push(await switchBack(page, row));
  }
  const frames = await page.evaluate(framesOfScroll, SCROLL_PER_FRAME);
  await page.close();
  site.stop();
  return {
    script,
    start: middleOf(starts),
    switching: middleOf(switches),
    frames: frames.toSorted((one, other) => one - other),
  };
}

async function switchBack(page, row) {
  const tab = (name) => page.getByText(name, { exact: true }).last();
  const { x, y, width, height } = await page.getByText(row).first().boundingBox();
  const place = { text: row, x: x + width / 2, y: y + height / 2 };
  await tab('Shop').click();
  while (await page.evaluate(isInFront, place)) await page.waitForTimeout(50);
  const time = page.evaluate(timeFromTouch, place);
  await tab('Links').click();
  return time;
}

async function signIn(page) {
  const { email, password } = await control('addCreator', { story: 'potter', links: LINKS });
  await page.evaluate(() => {
    localStorage.setItem('PUSH_NOTIFICATION_PERMISSION_REQUESTED', 'true');
    localStorage.setItem('ATT_PERMISSION_REQUESTED', 'true');
  });
  const opened = page.waitForEvent('popup');
  await page.getByTestId('login-button').click();
  const popup = await opened;
  await popup.getByLabel('Email').fill(email);
  await popup.getByLabel('Password').fill(password);
  await popup.getByRole('button', { name: 'Log in' }).click();
}

/** A list that has stopped short would look quick. */
async function expectAllPagesLoaded() {
  const pages = await control('sent', { operation: 'getLinks' });
  const loaded = Math.max(...pages.map(({ body }) => body.skip + body.numberOfLinks));
  if (loaded < LINKS) throw new Error(`The list stopped after ${loaded} of ${LINKS} links`);
}

async function control(name, input) {
  const headers = { 'Content-Type': 'application/json' };
  const answer = await fetch(`${service}/_control/${name}`, { method: 'POST', headers, body: JSON.stringify(input) });
  return answer.json();
}

function middleOf(values) {
  return values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];
}

function tableOf(app, empty) {
  const milliseconds = (value) => `${Math.round(value)} ms`;
  const rows = [
    ['JavaScript sent until the first list shows', ({ script }) => `${Math.round(script / 1000)} kB`],
    ['Time until the first list shows', ({ start }) => milliseconds(start)],
    ['Time to switch back to its tab', ({ switching }) => milliseconds(switching)],
    [`Longest frame while ${LINKS} links scroll`, ({ frames }) => milliseconds(frames.at(-1))],
    ['99 of 100 of those frames take at most', ({ frames }) => milliseconds(frames[Math.floor(frames.length * 0.99)])],
  ];
  return ['|  | this app | empty app |', '| --- | --- | --- |']
    .concat(rows.map(([label, write]) => `| ${label} | ${write(app)} | ${write(empty)} |`))
    .join('\n');
}

function pageWith(table) {
  const [{ model }] = cpus();
  return `# How quick the app is

Written by \`npm run bench\` on ${new Date().toISOString().slice(0, 10)}: the production build in a browser (${cpus().length} × ${model.trim()}), with the local
service, beside an empty app of the same stack (\`tools/bench/emptyApp\`) in the same run. Compare the two columns, not the
milliseconds of two machines.

${table}
`;
}
