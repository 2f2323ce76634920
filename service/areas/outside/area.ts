import { json, text } from '../../base/answers.ts';
import type { Area } from '../../base/area.ts';

/** An address of the block that is kept for documentation. */
const PUBLIC_ADDRESS = '203.0.113.7';

/** Outside services that only take things in (`controls.sent` reads them back), and the what-is-my-address ones. */
export const outside: Area = {
  routes: {
    'POST /sink/*': () => json({}, 202),
    'GET /ip': () => text(`${PUBLIC_ADDRESS}\n`),
    'GET /ip/second': () => text(`${PUBLIC_ADDRESS}\n`),
  },
};
