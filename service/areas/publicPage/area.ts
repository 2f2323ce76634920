/*
 * Renders an account's page for its visitors as one HTML document with its styles inline. A route
 * settles the account and the tab, and `publicPage` puts together the header, icons, tabs and
 * either links or shop from the account's data. The QR and sticker routes only redirect, to the
 * page and to a generated portrait. Page and sticker routes share the username lookup, so an
 * unknown or disabled account is refused the same way in both.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { notFound } from '../../base/refusal.ts';
import { html, redirect } from '../../base/responses.ts';
import { markup, Markup } from '../../pages/markup.ts';
import { logo } from '../../pages/page.ts';
import { pageOf } from '../account/page.ts';
import { linkBookOf } from '../links/books.ts';
import { pictureUrl } from '../pictures/area.ts';
import { shopOf } from '../shop/shop.ts';
import { socialIconsOf, socialIconsPlaceOf } from '../socialIcons/area.ts';
import { iconOf } from './icons.ts';
import { isShown, linkMarkup } from './linkMarkup.ts';
import { lookStyle } from './lookStyle.ts';
import { shopMarkup } from './shopMarkup.ts';
import { style } from './style.ts';
import { wordmark } from './wordmark.ts';

type Tab = 'links' | 'shop';

function accountOf({ world, params }: Call): Account {
  const account = world.people.accountByUsername(params.username ?? '');
  if (!account || account.status === 'disabled') throw notFound('Page');
  return account;
}

function headerOf(call: Call, account: Account): Markup {
  const { picture, avatarMode } = pageOf(call, account);
  const title = account.pageTitle || `@${account.username}`;
  const initial = title.replace('@', '').charAt(0).toUpperCase();
  return markup`
    <header class="${avatarMode}">
      ${picture ? markup`<img src="${picture}" alt="">` : markup`<span class="initials" aria-hidden="true">${initial}</span>`}
      <h1>${title}</h1>${account.description ? markup`<p>${account.description}</p>` : null}
    </header>`;
}

function iconsOf(call: Call, account: Account): Markup {
  // An icon needs both an address and its active flag; one that is switched off or not filled in
  // is left out.
  const icons = socialIconsOf(call, account).filter(({ url, active }) => url && active);
  return markup`<nav class="icons">${icons.map(
    ({ type, url }) =>
      markup`<a href="${url}" target="_blank" rel="noopener" aria-label="${type.toLowerCase().replaceAll('_', ' ')}">${iconOf(type)}</a>`,
  )}</nav>`;
}

function contentOf(call: Call, account: Account, tab: Tab): Markup {
  if (tab === 'shop') return shopMarkup(shopOf(call, account));
  // `isShown` gets the time of the call, the same one that `linkMarkup` gets below, so both judge
  // a link by one moment.
  const links = linkBookOf(call, account).active.filter((link) => isShown(link, call.now));
  return markup`${links.map((link) => linkMarkup(link, call.now))}`;
}

function tabsOf({ world }: Call, { username }: Account, current: Tab): Markup {
  const tab = (name: Tab, title: string, path: string) =>
    markup`<a href="${`${world.origin}/site/${username}${path}`}" ${name === current ? new Markup('aria-current="page"') : null}>${title}</a>`;
  // The links tab has its own path because the bare address may open the shop instead.
  return markup`<nav class="tabs">${[tab('links', 'Links', '/links'), tab('shop', 'Shop', '/shop')]}</nav>`;
}

/**
 * The label ticks the checkbox through its id without any script, so `seen` must stay the same in
 * both.
 */
const WARNING = markup`
  <input id="seen" type="checkbox"><div class="warning"><h2>Sensitive content</h2>
  <p>This page may hold things that aren’t for everybody.</p><label for="seen">Continue</label></div>`;

/** An account's page as visitors see it. Preview requests skip the content warning. */
function publicPage(call: Call, tab: Tab): Response {
  const account = accountOf(call);
  const page = pageOf(call, account);
  // Only the exact value "true" counts; a missing header gives null and so a normal visit.
  const isPreview = call.request.headers.get('enable-preview-mode') === 'true';
  // The icons appear once: above the tabs and content for `TOP`, below them for any other place.
  const iconsOnTop = socialIconsPlaceOf(call, account) === 'TOP';
  return html(
    markup`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
    <meta name="description" content="${page.metaDescription}">
    <link rel="icon" href="data:,">
    <title>${page.metaTitle || account.pageTitle || account.username}</title>
    <style>${new Markup(style + lookStyle(page))}</style>
  </head>
  <body>
    ${page.backgroundStyle === 'custom' && page.backgroundImage ? markup`<img class="backdrop" src="${page.backgroundImage}" alt=""><div class="scrim"></div>` : null}
    ${page.contentWarning && !isPreview ? WARNING : null}
    <main>
      ${page.donationsActive ? markup`<p class="banner">This page supports a cause.</p>` : null}
      ${headerOf(call, account)}
      ${iconsOnTop ? iconsOf(call, account) : null}
      ${page.isStoreTabEnabled ? tabsOf(call, account, tab) : null}
      ${contentOf(call, account, tab)}
      ${iconsOnTop ? null : iconsOf(call, account)}
      ${page.isLogoVisible ? markup`<a class="made" href="${`${call.world.origin}/pages/corvessa.com`}" target="_blank" rel="noopener">${[logo, wordmark]}</a>` : null}
    </main>
  </body>
</html>`.text,
  );
}

/** The public pages of an account. */
export const publicPages: Area = {
  routes: {
    'GET /site/admin': ({ world }) => redirect(`${world.origin}/pages/corvessa.com/admin`),
    'GET /site/:username': (call) => {
      // The bare address opens the shop only if the tab is on and chosen as default; with the tab
      // off, a stored `STORE` has no effect here.
      const { isStoreTabEnabled, defaultProfilePage } = pageOf(call, accountOf(call));
      return publicPage(call, isStoreTabEnabled && defaultProfilePage === 'STORE' ? 'shop' : 'links');
    },
    'GET /site/:username/links': (call) => publicPage(call, 'links'),
    'GET /site/:username/shop': (call) => publicPage(call, 'shop'),
    'GET /site/qr/:uuid': ({ world, params: { uuid } }) => {
      // A disabled account is still found here; the page that the redirect leads to refuses it.
      const account = world.people.users.flatMap(({ accounts }) => accounts).find((known) => known.uuid === uuid);
      if (!account) throw notFound('Page');
      return redirect(`${world.origin}/site/${account.username}`);
    },
    'GET /site/sticker/:username.png': (call) =>
      redirect(pictureUrl(call.world, `portrait-${accountOf(call).username}`)),
  },
};
