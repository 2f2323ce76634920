/*
 * Answers an address under /pages/ with a locally rendered page, so that links to outside sites
 * lead somewhere. The address picks the content: the application page gets an Apply link, a
 * product address gets a card with its price, and the rest show only a title. That title comes
 * from the product, else from the table of known addresses, else from the address's last segment.
 */
import type { Call } from '../../base/call.ts';
import { html } from '../../base/responses.ts';
import type { World } from '../../base/world.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';
import { priceText } from '../../pages/price.ts';
import { customProduct } from '../catalogue/customProduct.ts';
import { productAt } from '../catalogue/products.ts';
import { productRecord } from '../catalogue/records.ts';

const SITE = 'corvessa.com';

const APPLICATION = `${SITE}/shops/apply`;

/**
 * These may end in a slash because `serveStandIn` strips it from the requested address before the
 * lookup in `TITLES`, whose keys have none.
 */
const FOOTER = { Help: 'help', Terms: 's/terms--nojs/', Privacy: 's/privacy--nojs/' };

/** Titles that an address doesn't tell by itself. */
const TITLES: Record<string, string> = {
  [SITE]: 'Corvessa',
  [`${SITE}/admin`]: 'Corvessa on the web',
  [`${SITE}/help`]: 'Help centre',
  [`${SITE}/help/contact`]: 'Ask a question',
  [`${SITE}/help/en/articles/10372801`]: 'Support banner: Los Angeles fire relief',
  [`${SITE}/marketplace`]: 'Link app marketplace',
  [`${SITE}/s/about/trust-center/appeals`]: 'Appeal a decision',
  [`${SITE}/s/privacy--nojs`]: 'Privacy policy',
  [`${SITE}/s/terms--nojs`]: 'Terms and conditions',
  [APPLICATION]: 'Apply to the shop programme',
  [`${SITE}/tips`]: 'Tips for a busy page',
  [`status.${SITE}`]: 'Service status',
  [`vote.${SITE}`]: 'Register to vote',
  'app.tavrel.com/register-corvessa-app': 'Sign up for Tavrel',
  'apps.apple.com/app/corvessa': 'Corvessa on the App Store',
  'help.snapchat.com/hc/search': 'Create a public profile',
  'play.google.com/store/apps/details': 'Corvessa on Google Play',
};

/** "5434191-how-to-add-an-rss-feed" is "How to add an rss feed", and a page of the site itself a creator's profile. */
function titleOf(address: string): string {
  const known = TITLES[address];
  if (known) return known;
  const [host = '', ...path] = address.split('/');
  const name = path.at(-1) ?? host;
  if (host === SITE && path.length === 1) return `@${name}`;
  const words = name.replace(/^\d+-/, '').replaceAll('-', ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

const standInUrl = (origin: string, address: string): string => `${origin}/pages/${address}`;

/** The product that a shop's page sells. All invented shops have ".example" domains. */
function productOf(world: World, address: string) {
  const url = `https://${address}`;
  // Catalogue products are tried first, so one keeps its own record even if its domain also ends
  // in `.example`.
  const known = productAt(url);
  if (known) return productRecord(world, known);
  // `canParse` goes first because `new URL` throws on an address that it can't parse.
  return URL.canParse(url) && new URL(url).hostname.endsWith('.example') ? customProduct(world, url) : null;
}

const productMarkup = ({ image, ...priced }: NonNullable<ReturnType<typeof productOf>>) =>
  markup`<div class="card">${image ? markup`<img src="${image}" alt="">` : null}<h2>${priceText(priced)}</h2></div>`;

const applicationMarkup = ({ origin }: World) =>
  markup`<div class="card"><p>Earn with the products that you recommend.</p><a class="submit" href="${origin}/site">Apply</a></div>`;

/** The local service's page in place of the one at `address`, a URL without its scheme. */
export function serveStandIn({ params: { rest = '' }, world }: Call): Response {
  const address = rest.replace(/\/+$/, '');
  const links = Object.entries(FOOTER).map(
    ([label, path]) => markup`<a href="${standInUrl(world.origin, `${SITE}/${path}`)}">${label}</a>`,
  );
  // Only the part before the first slash is named: `help.snapchat.com/hc/search` gives
  // `help.snapchat.com`.
  const hint = `Stands in for a page of ${address.split('/')[0]}. Nothing leaves this machine.`;
  const product = productOf(world, address);
  // Null for a page without a product, which then has just the footer.
  const card = address === APPLICATION ? applicationMarkup(world) : product && productMarkup(product);
  const content = markup`${card}<footer><nav>${links}</nav></footer>`;
  return html(page('en', product?.title ?? titleOf(address), hint, content));
}
