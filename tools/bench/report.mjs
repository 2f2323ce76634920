/*
 * Turns the figures from `measure` into Markdown. A row of `tables` holds a function that picks
 * its figure from one app's results, and `cellsOf` applies it to both apps, so a new figure needs
 * a row here and a key in the results. `tablesOf` gives the bare tables, which the bench prints,
 * and `pageOf` sets the same tables in the explanation that is written to docs/bench.md.
 */
import { cpus } from 'node:os';
import { LINKS, ROUNDS, SLOW_PHONE } from './measure.mjs';
import { STOREFRONT_ITEMS } from './scenarios.mjs';

const ms = (value) => `${Math.round(value)} ms`;
/**
 * Counts 1000 bytes to the kB, not 1024, so a limit of 800_000 reads as 800 kB.
 */
const kB = (bytes) => `${Math.round(bytes / 1000)} kB`;
/**
 * The raw figure is compared, not the rounded text: 800_400 bytes are shown as 800 kB and still
 * miss a limit of 800_000.
 */
const atMost = (limit, format) => ({ text: `at most ${format(limit)}`, isMet: (app) => app <= limit });
/**
 * Only for rows that the empty app has a figure for: without one, `2 * undefined` is NaN and the
 * target counts as missed.
 */
const twice = { text: 'at most twice', isMet: (app, empty) => app <= 2 * empty };

const { latency, cpuSlowdown } = SLOW_PHONE;

/** A row is its label, its figure, the figure's format, and its target if it has one. */
const tables = {
  'Until the first list shows': [
    ['Time', (of) => of.time, ms, twice],
    [`Time at ${latency} ms latency, processor ${cpuSlowdown} times slower`, (of) => of.slowTime, ms, twice],
    ['Round trips in sequence', (of) => of.roundTrips, String, atMost(4, String)],
    ['Round trips in sequence, without CORS preflights', (of) => of.roundTripsWithoutPreflights, String],
    ['Requests', (of) => of.requests, String],
    ['JavaScript', (of) => of.scriptBytes, kB, atMost(800_000, kB)],
    ['Fonts', (of) => of.fontBytes, kB],
    ['All bytes', (of) => of.allBytes, kB],
  ],
  'In use': [
    ['Switching back to the list’s tab', (of) => of.tabSwitch, ms],
    [`Longest frame while ${LINKS} links scroll`, (of) => of.longestFrame, ms],
    ['99th percentile of those frames', (of) => of.frameP99, ms],
    ['Longest frame while the editor opens over them', (of) => of.opening, ms, atMost(50, ms)],
    ['Longest frame while typing in it', (of) => of.typing, ms, atMost(50, ms)],
    ['Longest frame while the appearance editor is dragged', (of) => of.dragging, ms, atMost(50, ms)],
    ['Longest frame while a colour is picked in it', (of) => of.picking, ms, atMost(50, ms)],
    ['Longest frame while a chart of a year’s days appears', (of) => of.appearing, ms, atMost(50, ms)],
    ['Longest frame while it follows a finger', (of) => of.following, ms, atMost(50, ms)],
    [`Longest frame while a storefront of ${STOREFRONT_ITEMS} items scrolls`, (of) => of.scrolling, ms, atMost(50, ms)],
    ['Longest frame while an item is dragged in it', (of) => of.moving, ms, atMost(50, ms)],
    ['Longest frame while the catalogue scrolls', (of) => of.browsing, ms, atMost(50, ms)],
    ['Longest frame while a search is typed in it', (of) => of.searching, ms, atMost(50, ms)],
  ],
  'Hermes bytecode': [
    ['Android', (of) => of.bytecode.android, kB],
    ['iOS', (of) => of.bytecode.ios, kB],
  ],
};

export function tablesOf(results) {
  const line = (cells) => `| ${cells.join(' | ')} |`;
  // The head sets the number of columns, and `cellsOf` must return as many cells in the same
  // order. The row of dashes is what makes Markdown read these lines as a table.
  const tableOf = ([title, rows]) => {
    const head = [title, 'this app', 'empty app', 'ratio', 'target'];
    return [head, head.map(() => '---'), ...rows.map((row) => cellsOf(row, results))].map(line).join('\n');
  };
  return Object.entries(tables).map(tableOf).join('\n\n');
}

/**
 * For the time, 1500 against 1000 gives the cells 1500 ms, 1000 ms, 1.50 and "at most twice: met".
 */
function cellsOf([label, figureOf, format, target], results) {
  const [app, empty] = [results.app, results.empty].map(figureOf);
  // Stays undefined in a row without a target, which then ends in an empty cell.
  const verdict = target && `${target.text}: ${target.isMet(app, empty) ? 'met' : '**not met**'}`;
  // A figure that the empty app lacks leaves both its cell and the ratio blank. A zero is shown
  // but gets no ratio, since dividing by it would give Infinity or NaN.
  return [
    label,
    format(app),
    empty === undefined ? '' : format(empty),
    empty ? (app / empty).toFixed(2) : '',
    verdict ?? '',
  ];
}

export function pageOf(results) {
  // Counts logical processors, and names them all after the first one's model.
  const machine = `${cpus().length} × ${cpus()[0].model.trim()}`;
  // The prose repeats facts of the bench. The number of starts is filled in from `ROUNDS`, but the
  // ten links of the empty app's query are written out, so a change there has to be made here by
  // hand.
  return `# How fast the app is

Written by \`npm run bench\` on ${new Date().toISOString().slice(0, 10)} (${machine}): the production build in Chromium, against the local
service. Compare the columns, not the milliseconds of two machines. Nothing here was measured on a phone.

${tablesOf(results)}

## How it is measured

- **The empty app** (\`tools/bench/emptyApp\`) has the same libraries for navigation, lists and GraphQL, and the same Metro
  and Babel settings. It sends one query, for the titles of the first ten links, and shows them in the system font.
- **Every start is cold:** a new browser context with nothing cached, only the tokens and the note that the user has an
  account, which a sign-in leaves on the device. The two apps take turns, and a figure is
  the median of ${ROUNDS} starts. The clock runs from the navigation until the first row shows and all text has its font.
  Pictures and brand icons may follow.
- **Round trips in sequence** is how many times a start pays the latency: every response is delayed by three seconds, and
  the extra time is divided by that. The HTML and the scripts count; connection set-up doesn't. The service is on another
  origin, so a browser sends a CORS preflight before the first query, which a phone doesn't. Both apps' files are
  served over HTTP/2; over HTTP/1.1 the app's chunks and fonts queue behind six connections, which costs one more.
- **Bytes** are the response bodies of all requests made before the first list, files gzipped. Bandwidth is not limited.
- **Bytecode** is the whole app without debug information, as in a release build.
`;
}
