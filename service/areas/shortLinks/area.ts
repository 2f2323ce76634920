/*
 * Gives an account's links short URLs and redirects visitors from them. The mutations check the
 * account first and then work on entries in the directory, which holds the paths of all accounts.
 * A second index by link id, kept per account, makes getOrCreateLink repeatable. Both hold the
 * same ShortLink object, so a new path or destination set on it shows up in either and in the
 * public route.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { redirect } from '../../base/responses.ts';
import { accountState } from '../../base/state.ts';
import { ownLink } from '../analytics/ownLink.ts';
import {
  addShortLink,
  checkedDestination,
  destinationOf,
  isPathFree,
  isWellFormedPath,
  shortLinkOf,
  type ShortLink,
} from './directory.ts';

/** Short links by link id. */
const byLinkOf = accountState(() => new Map<number, ShortLink>());

type Owned = { accountUuid: string; accountId?: string };

/** Finds the account by uuid, and checks that `accountId`, if given, matches it. */
function accountOf(call: Call, { accountUuid, accountId }: Owned): Account {
  const account = call.ownAccount(accountUuid);
  // The API passes ids as strings while the account's id is a number, hence String: '7' matches 7.
  if (accountId !== undefined && accountId !== String(account.id)) throw notFound('Account');
  return account;
}

/**
 * Another account's short link gives the same error as an unknown uuid.
 */
function ownShortLink(call: Call, account: Account, uuid: string): ShortLink {
  const link = shortLinkOf(call.world, account, uuid);
  if (!link) throw notFound('Short link');
  return link;
}

/** Short links that redirect to a link's URL, or to the link on the public page. */
export const shortLinks: Area = {
  queries: {
    shortLink: ({ link: { uuid } }: { link: { uuid: string } }, call) => ownShortLink(call, call.account, uuid),
    isPathAvailable: ({ path }: { path: string }, { world }) => isPathFree(world, path),
  },
  mutations: {
    getOrCreateLink: ({ link }: { link: Owned & { linkId: string; destinationUrl: string } }, call) => {
      const account = accountOf(call, link);
      const { id } = ownLink(call, Number(link.linkId), account);
      // An existing entry wins, and the new destination is then not even checked. If addShortLink
      // refuses the URL, it throws before the index is written, so a later try can still create
      // the link.
      const known = byLinkOf(call, account).get(id) ?? addShortLink(call.world, account, link.destinationUrl);
      byLinkOf(call, account).set(id, known);
      return known;
    },
    // The destination is checked while the arguments are evaluated, so a refused URL leaves the
    // old one in place.
    updateShortLinkDestination: ({ link }: { link: Owned & { uuid: string; destinationUrl: string } }, call) =>
      Object.assign(ownShortLink(call, accountOf(call, link), link.uuid), {
        destinationUrl: checkedDestination(link.destinationUrl),
      }),
    updateShortLinkPath: ({ link }: { link: Owned & { uuid: string; path: string } }, call) => {
      const known = ownShortLink(call, accountOf(call, link), link.uuid);
      if (!isWellFormedPath(link.path)) throw invalid({ path: 'Up to 120 letters, digits, dashes and underscores' });
      // Must come before the assignment, since destinationOf takes the first entry at a path. The
      // link's own current path counts as taken too.
      if (!isPathFree(call.world, link.path)) throw invalid({ path: 'This path is taken' }, 'PATH_UNAVAILABLE');
      return Object.assign(known, { path: link.path });
    },
  },
  types: {
    ShortLink: {
      sourceUrl: ({ path }: ShortLink, _args, { world }) => `${world.origin}/s/${path}`,
      // The closing slash limits the match to pages below /site/; an address such as /sitemap on
      // the same origin is not internal.
      isInternal: ({ destinationUrl }: ShortLink, _args, { world }) =>
        destinationUrl.startsWith(`${world.origin}/site/`),
    },
  },
  routes: {
    'GET /s/:path': ({ world, params: { path = '' } }) => {
      const destination = destinationOf(world, path);
      if (!destination) throw notFound('Short link');
      return redirect(destination);
    },
  },
};
