/*
 * Runs the benchmark and returns one set of figures for each app. It starts the local service and
 * the servers in front of it, signs in once, and then starts both apps cold in turns. `figuresOf`
 * reduces those starts to medians and adds round trips, tab switches and frames. The editing,
 * styling, charting, selling and exploring scenarios run for the real app alone. The servers are
 * stopped even when a step fails.
 */
import { createNetwork } from './network.mjs';
import { ports } from './ports.mjs';
import { charting, coldStart, editing, exploring, interactions, roundTrips, selling, styling } from './scenarios.mjs';
import { control, startService } from './service.mjs';
import { signIn } from './session.mjs';

export const ROUNDS = 9;
export const LINKS = 1000;
export const SLOW_PHONE = { latency: 100, cpuSlowdown: 4 };

/** Takes the builds as `{ app, empty }` and returns the figures of each under the same keys. */
export async function measure(browser, builds) {
  const stopService = await startService();
  const network = createNetwork();
  try {
    await network.proxy(ports.proxy, ports.service);
    await network.serveFolder(builds.app.folder, ports.app);
    await network.serveFolder(builds.empty.folder, ports.empty);
    const storage = await signIn(browser, urlOf('app'), LINKS);
    const [app, empty] = ['app', 'empty'].map((name) => ({
      site: { url: urlOf(name), browser, network, storage },
      bytecode: builds[name].bytecode,
      starts: [],
      slowStarts: [],
    }));

    // Not counted: the first start warms up the servers.
    for (const { site } of [app, empty]) await coldStart(site);
    // The apps take turns, so that a busy moment of the machine hits both.
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const { site, starts } of [app, empty]) starts.push(await coldStart(site));
      for (const { site, slowStarts } of [app, empty]) slowStarts.push(await coldStart(site, SLOW_PHONE));
    }
    const results = { app: await figuresOf(app), empty: await figuresOf(empty) };
    // Has to come after `figuresOf`, whose `interactions` make the list page.
    await assertAllLinksLoaded();
    const longestFrames = {
      ...(await editing(app.site)),
      ...(await styling(app.site)),
      ...(await charting(app.site)),
      ...(await selling(app.site)),
      ...(await exploring(app.site)),
    };
    // The empty app gets no such figures, and the report leaves its cells blank.
    for (const [action, frames] of Object.entries(longestFrames)) results.app[action] = Math.round(Math.max(...frames));
    return results;
  } finally {
    network.stop();
    stopService();
  }
}

const urlOf = (name) => `https://localhost:${ports[name]}`;

async function figuresOf({ site, bytecode, starts, slowStarts }) {
  const start = mediansOf(starts);
  const { switches, frames } = await interactions(site, ROUNDS);
  return {
    ...start,
    slowTime: mediansOf(slowStarts).time,
    roundTrips: await roundTrips(site, { usualTime: start.time, countsPreflights: true }),
    roundTripsWithoutPreflights: await roundTrips(site, { usualTime: start.time, countsPreflights: false }),
    bytecode,
    tabSwitch: percentile(switches, 0.5),
    longestFrame: Math.max(...frames),
    frameP99: percentile(frames, 0.99),
  };
}

/**
 * Of nine values, a share of 0.5 picks index 4, the middle one; of 200 frames, 0.99 picks index
 * 198, the second longest. The share must stay below 1, which would point past the end.
 */
const percentile = (values, share) => values.toSorted((one, other) => one - other)[Math.floor(values.length * share)];

/**
 * Takes the median of each figure on its own, so the time and the bytes may come from different
 * starts. The keys are those of the first run, so there must be at least one.
 */
function mediansOf(runs) {
  const valuesOf = (key) => runs.map((run) => run[key]);
  return Object.fromEntries(Object.keys(runs[0]).map((key) => [key, percentile(valuesOf(key), 0.5)]));
}

/** A list that stopped paging early would look fast. */
async function assertAllLinksLoaded() {
  const pages = await control('sent', { operation: 'getLinks' });
  // A page with skip 980 and 20 links counts as 1000. If no page was sent, the maximum is
  // -Infinity, which fails the check as well.
  const loaded = Math.max(...pages.map(({ body }) => body.skip + body.numberOfLinks));
  if (loaded < LINKS) throw new Error(`The list stopped after ${loaded} of ${LINKS} links`);
}
