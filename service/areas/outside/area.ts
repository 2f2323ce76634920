import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { entryOf } from '../../base/journalEntry.ts';
import { html, json, text } from '../../base/responses.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';
import { serveStandIn } from './standIns.ts';

/** From the IP range reserved for documentation (RFC 5737). */
const PUBLIC_IP = '203.0.113.7';

const Batch = v.array(v.object({ sink: v.string(), record: v.unknown() }));

/** Logs each record of a browser's batch as if it had been posted to its own sink. */
function unpackBatch(call: Call): Response {
  for (const { sink, record } of v.parse(Batch, call.body)) {
    const path = `/sink/${sink}`;
    call.world.journal.add({ ...entryOf(call), operation: `POST ${path}`, path, body: record, status: 202 });
  }
  return json({}, 202);
}

/** Fakes of third-party services: write-only sinks (read them with `controls.sent`), IP lookup, and web pages. */
export const outside: Area = {
  routes: {
    'POST /sink/batch': unpackBatch,
    'POST /sink/*': () => json({}, 202),
    'GET /pages/*': serveStandIn,
    // Where set-up and application pages end: the app's browser closes itself here.
    'GET /site': () => html(page('en', 'All done', 'You can go back to the app.', markup``)),
    'GET /ip': () => text(`${PUBLIC_IP}\n`),
    'GET /ip/second': () => text(`${PUBLIC_IP}\n`),
  },
};
