/*
 * Shows an imitation PayPal consent page whose two links lead back into the app, one with a code
 * and one with an error. The return address and the state come from the query of the request, and
 * the state is handed back unchanged.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { invalid } from '../../base/refusal.ts';
import { html } from '../../base/responses.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';

const APP_SCHEME = 'com.corvessa.admin://';

/** Browsers can't open the app's scheme, but the app that runs in one has a page that passes links to it. */
function openInApp({ request }: Call, link: string): string {
  const opener = request.headers.get('referer');
  // Only the origin of the opening page is kept, and the link travels behind the '#'. Without an
  // http referer the link is used as it is.
  return opener?.startsWith('http') ? `${new URL(opener).origin}/link.html#${link}` : link;
}

/** Fakes PayPal's onboarding. */
export const payPalReferral: Area = {
  routes: {
    'GET /paypal/get-referral-url': (call) => {
      const callback = call.url.searchParams.get('redirect_uri') ?? '';
      const state = call.url.searchParams.get('state') ?? '';
      // A missing `redirect_uri` has become an empty string, which fails this check too.
      if (!callback.startsWith(APP_SCHEME)) throw invalid({ redirect_uri: 'This is no address of the app' });
      // The state comes last, so the agreeing link ends in 'code=local&state=…', with the values
      // URL-encoded.
      const back = (answer: Record<string, string>) =>
        openInApp(call, `${callback}?${new URLSearchParams({ ...answer, state })}`);
      return html(
        page(
          'en',
          'Connect PayPal',
          'Stands in for PayPal’s own page. Nothing leaves this machine.',
          markup`
          <div class="card">
            <p>Corvessa would like to receive payments for you.</p>
            <a href="${back({ code: 'local' })}" class="submit">Agree and connect</a>
            <a href="${back({ error: 'access_denied' })}">Not now</a>
          </div>`,
        ),
      );
    },
  },
};
