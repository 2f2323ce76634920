import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { entryOf } from '../../base/journalEntry.ts';
import { notFound } from '../../base/refusal.ts';
import { html, json, text } from '../../base/responses.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';

/** An address of the block that is kept for documentation. */
const PUBLIC_ADDRESS = '203.0.113.7';

/** Web pages to which the app leads, by the last part of their address here. */
const PAGES: Record<string, string> = {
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
};

const Batch = v.array(v.object({ sink: v.string(), record: v.unknown() }));

/** Journals each record of a browser's batch as if it had been posted to its own sink. */
function unpackBatch(call: Call): Response {
  for (const { sink, record } of v.parse(Batch, call.body)) {
    const path = `/sink/${sink}`;
    call.world.journal.add({ ...entryOf(call), operation: `POST ${path}`, path, body: record, status: 202 });
  }
  return json({}, 202);
}

/** Outside services that only take things in (`controls.sent` reads them back), the what-is-my-address ones, and web pages. */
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
    'GET /ip': () => text(`${PUBLIC_ADDRESS}\n`),
    'GET /ip/second': () => text(`${PUBLIC_ADDRESS}\n`),
  },
};
