/*
 * Connects, renames and removes an account's social integrations, and shapes their data for
 * GraphQL. The mutations work directly on the account's stored list, so its order and objects are
 * shared with the queries. Connecting depends on a code from the connect pages, which is redeemed
 * before the list is touched. Feeds aren't stored but derived from the list each time they are
 * asked for.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { pictureUrl } from '../pictures/area.ts';
import { redeemConnectCode } from './connectPages.ts';
import { createIntegration, socialIntegrationsOf, type SocialIntegration } from './socialAccounts.ts';
import { instagramPosts } from './socialMedia.ts';

/**
 * When a type is given it has to match as well as the id. A miss throws, so callers get an
 * integration without checking.
 */
function ownIntegration(call: Call, id: string, type?: string): SocialIntegration {
  const found = socialIntegrationsOf(call).find(
    (known) => known.id === id && (type === undefined || known.type === type),
  );
  if (!found) throw notFound('Integration');
  return found;
}

/** The platform-specific data of an integration. */
function contextOf(integration: SocialIntegration, call: Call): object | null {
  const { id, handle, mediaCount } = integration;
  const picture = pictureUrl(call.world, `portrait-${handle}`);
  switch (integration.type) {
    case 'INSTAGRAM':
    case 'INSTAGRAM_BUSINESS':
      return {
        __typename:
          integration.type === 'INSTAGRAM'
            ? 'InstagramSocialIntegrationContext'
            : 'InstagramBusinessSocialIntegrationContext',
        user: { id: `instagram-${id}`, username: handle },
        // A function and not a value, so that GraphQL can pass the field's paging arguments, and
        // posts are gathered only when a query asks for them.
        posts: (page: { after?: string | null; limit?: number | null }) => instagramPosts(call, integration, page),
      };
    case 'FACEBOOK':
      return {
        __typename: 'FacebookSocialIntegrationContext',
        businessInstagramAccounts: [{ id: `business-${id}`, mediaCount, username: handle, profilePictureUrl: picture }],
        scopes: ['pages_show_list', 'instagram_basic'],
      };
    case 'TIKTOK_BUSINESS':
      return {
        __typename: 'TikTokSocialBusinessIntegrationContext',
        tikTokBusinessAccount: { username: handle, profilePictureUrl: picture },
      };
    // Types without a case, such as 'TIKTOK', have no context.
    default:
      return null;
  }
}

/** Connected social accounts and their feeds on the page. */
export const socialIntegrations: Area = {
  mutations: {
    createSocialIntegration: ({ input: { code, type } }: { input: { code: string; type: string } }, call) => {
      // Redeeming uses up the code, so it happens once, before anything else.
      if (!redeemConnectCode(call.world, code, type))
        throw invalid({ code: 'This connection was not allowed, or too long ago' });
      const integrations = socialIntegrationsOf(call);
      // The handle is the account's own username, so reconnecting the same platform gives the same
      // type and handle.
      const fresh = createIntegration(call.world, type, call.account.username);
      // The handle is compared too, so a second account such as the one with the '.studio' suffix
      // isn't taken for the first.
      const known = integrations.find(({ type, handle }) => type === fresh.type && handle === fresh.handle);
      // Only the status and expiry are renewed: 'EXPIRED' with 0 seconds becomes 'HEALTHY' with
      // 5,184,000. The id and a changed display name stay, and the new id is dropped.
      if (known) Object.assign(known, { status: fresh.status, expiresIn: fresh.expiresIn });
      else integrations.push(fresh);
      return true;
    },
    updateSocialIntegration: ({ input }: { input: { id: string; type: string; displayName: string } }, call) => {
      const integration = ownIntegration(call, input.id, input.type);
      if (!input.displayName.trim()) throw invalid({ displayName: 'Please enter a name' });
      // The handle stays as it is, so a renamed integration is still recognised when it is
      // connected again.
      integration.displayName = input.displayName;
      return integration;
    },
    deleteSocialIntegration: ({ id, type }: { id: string; type: string }, call) => {
      const integrations = socialIntegrationsOf(call);
      // `ownIntegration` throws for an unknown id before `splice` runs. Otherwise `indexOf` would
      // give -1, and the last integration would be removed.
      integrations.splice(integrations.indexOf(ownIntegration(call, id, type)), 1);
      return true;
    },
  },
  routes: {
    'GET /api/instagram-business/instagram-profile': (call) => {
      // No type is passed, so the id alone decides. A missing parameter matches no id and ends as
      // not found.
      const { id, handle } = ownIntegration(call, call.url.searchParams.get('instagramBusinessIntegrationId') ?? '');
      const profilePictureUrl = pictureUrl(call.world, `portrait-${handle}`);
      return { user: { id: `instagram-${id}`, username: handle, profilePictureUrl } };
    },
  },
  types: {
    Account: {
      // The account being resolved is passed on, so the list belongs to that account and not
      // simply to the caller's current one.
      socialIntegrations: (account: Account, _args, call) => socialIntegrationsOf(call, account),
      socialFeeds: (account: Account, _args, call) => {
        // The first plain Instagram account feeds the page. If it is deleted, the next one takes
        // its place, and with none left there is no feed.
        const source = socialIntegrationsOf(call, account).find(({ type }) => type === 'INSTAGRAM');
        if (account.story !== 'potter' || !source) return [];
        const feed = {
          source: 'CORVESSA',
          type: 'INSTAGRAM',
          layout: 'SQUARE',
          active: true,
          title: 'From the studio',
        };
        // The feed's id follows from its source, so it stays the same between queries.
        return [{ id: `feed-${source.id}`, ...feed, socialIntegration: source }];
      },
    },
    SocialIntegration: { context: (integration: SocialIntegration, _args, call) => contextOf(integration, call) },
  },
};
