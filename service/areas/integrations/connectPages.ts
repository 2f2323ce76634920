/*
 * Serves imitation consent pages for connecting a social account, and keeps the codes that they
 * hand out. Opening the first page issues a code, and its Allow link carries that code to the
 * second page, which merely tells the visitor how it went. The code is spent later, when
 * `redeemConnectCode` is called with it. Issuing and redeeming share one map per world, so both
 * need the same world.
 */
import { randomBytes } from 'node:crypto';
import type { Area } from '../../base/area.ts';
import { notFound } from '../../base/refusal.ts';
import { html } from '../../base/responses.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';

/**
 * Keys are the platform names in the path, and `type` is what an issued code is tied to.
 */
const PLATFORMS: Record<string, { type: string; name: string }> = {
  instagram: { type: 'INSTAGRAM', name: 'Instagram' },
  'instagram-business': { type: 'INSTAGRAM_BUSINESS', name: 'Instagram' },
  tiktok: { type: 'TIKTOK', name: 'TikTok' },
};
const TEN_MINUTES = 10 * 60 * 1000;

/** Issued codes that haven't been used yet. */
const codesOf = worldState(() => new Map<string, { type: string; until: number }>());

function issueConnectCode(world: World, type: string): string {
  // Twelve bytes give 16 base64url characters, which fit into a query string without escaping.
  const code = randomBytes(12).toString('base64url');
  // Expiry is measured in milliseconds on the world's clock, so it follows that clock and not the
  // system time.
  codesOf(world).set(code, { type, until: world.clock.now().getTime() + TEN_MINUTES });
  return code;
}

/** A code works once, and only for the platform that it was issued for. */
export function redeemConnectCode(world: World, code: string, type: string): boolean {
  const issued = codesOf(world).get(code);
  // The code is deleted before it is judged, so an attempt with the wrong type or after the
  // deadline uses it up as well.
  codesOf(world).delete(code);
  // The comparison is strict: at exactly ten minutes the code has expired.
  return issued !== undefined && issued.type === type && issued.until > world.clock.now().getTime();
}

/** Fake OAuth consent pages of the social platforms. */
export const connectPages: Area = {
  routes: {
    'GET /site/api/:platform/redirectAuth': ({ world, params: { platform = '' } }) => {
      const known = PLATFORMS[platform];
      if (!known) throw notFound('Platform');
      const back = `${world.origin}/site/api/${platform}/connect/auth0`;
      return html(
        page(
          'en',
          `Connect ${known.name}`,
          'Stands in for the platform’s own page. Nothing leaves this machine.',
          markup`
          <div class="card">
            <p>Corvessa would like to see your profile and your posts.</p>
            <a href="${back}?code=${issueConnectCode(world, known.type)}&amp;state=local" class="submit">Allow</a>
            <a href="${back}?error=access_denied">Not now</a>
          </div>`,
        ),
      );
    },
    'GET /site/api/:platform/connect/auth0': ({ url }) =>
      url.searchParams.has('code')
        ? html(page('en', 'Almost there', 'You can go back to the app.', markup``))
        : html(
            page('en', 'Not connected', 'You didn’t allow it. Close this page, or go back and try again.', markup``),
          ),
  },
};
