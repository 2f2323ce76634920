// `npm run bench`: the app's speed in a browser beside an empty app, written to docs/bench.md. It is not a test.
// It uses four ports from BENCH_PORT on.
import { spawnSync } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from './bench/build.mjs';
import { measure } from './bench/measure.mjs';
import { pageOf, tablesOf } from './bench/report.mjs';
import { findBrowser } from './browser.mjs';
import { environment, prepare } from './prepare.mjs';

prepare();
const executablePath = findBrowser();
const { chromium } = await import('@playwright/test'); // only there once prepare() has installed it

const folder = await mkdtemp(join(tmpdir(), 'corvessa-bench-'));
try {
  const builds = {
    app: await build('.', join(folder, 'app')),
    empty: await build('tools/bench/emptyApp', join(folder, 'empty')),
  };
  const browser = await chromium.launch({ executablePath });
  const results = await measure(browser, builds).finally(() => browser.close());
  console.log(`\n${tablesOf(results)}`);
  await writeFile('docs/bench.md', pageOf(results));
  spawnSync('oxfmt', ['docs/bench.md'], { env: environment });
} finally {
  await rm(folder, { recursive: true, force: true });
}
