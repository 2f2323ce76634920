import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { entryOf } from '../../base/journalEntry.ts';
import { notFound } from '../../base/refusal.ts';
import { html, json, text } from '../../base/responses.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';

/** From the IP range reserved for documentation (RFC 5737). */
const PUBLIC_IP = '203.0.113.7';

/** Titles of the external pages that the app links to, by their path under /pages/. */
const PAGES: Record<string, string> = {
  admin: 'Corvessa on the web',
  home: 'Corvessa',
  marketplace: 'Link app marketplace',
  status: 'Service status',
  'app-store': 'Corvessa on the App Store',
  'google-play': 'Corvessa on Google Play',
  planner: 'Tavrel',
  'planner-terms': 'Tavrel terms of use',
  'planner-privacy': 'Tavrel privacy policy',
  'shop-application': 'Apply to the shop programme',
  'affiliate-help': 'Promoting affiliate links',
  tips: 'Tips for a busy page',
};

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
    'GET /pages/:name': ({ params: { name = '' } }) => {
      const title = PAGES[name];
      if (!title) throw notFound('Page');
      return html(
        page('en', title, 'This page stands in for one outside the app. Here the app has done its part.', markup``),
      );
    },
    'GET /ip': () => text(`${PUBLIC_IP}\n`),
    'GET /ip/second': () => text(`${PUBLIC_IP}\n`),
  },
};
