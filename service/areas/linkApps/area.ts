/*
 * Connects the queries, mutations and routes for adding links to the catalogue, the definitions
 * and the protected links. The handlers hold little logic: they unwrap the input and pass it on,
 * and an unknown id is refused in the function that looks it up. Deleting a profile is the
 * exception, as it is checked and carried out right here on the user's list of accounts.
 */
import type { Area } from '../../base/area.ts';
import { forbidden, notFound } from '../../base/refusal.ts';
import { json, respond } from '../../base/responses.ts';
import { linkTypeCatalogue } from './catalogue.ts';
import { definitionOf, LINK_APP_IDS } from './definitions.ts';
import { iconOf } from './icon.ts';
import { addProtectedLink, findProtectedLink, linkApp, protectedLinksOf, type NewLink } from './protectedLinks.ts';

/**
 * The handlers that use this type get their arguments wrapped in a single input object.
 */
type Input<Fields> = { input: Fields };

/** What can be added to a page, and the definitions from which the app builds the settings of link apps. */
export const linkApps: Area = {
  queries: {
    getLinkTypes: ({ uuid, withRecommended }: { uuid?: string | null; withRecommended?: boolean | null }, call) => {
      // The result is not used, and the catalogue does not depend on the account.
      if (uuid) call.ownAccount(uuid);
      return linkTypeCatalogue(withRecommended ?? false);
    },
    getLinkAppDetails: () => LINK_APP_IDS.map(linkApp),
    // No ids means all link apps, while an empty list gives an empty answer. One unknown id
    // refuses the whole query.
    getLinkApps: ({ input: { ids } }: Input<{ ids?: string[] | null }>) => (ids ?? LINK_APP_IDS).map(linkApp),
    getLinkAppRecommendations: () => [
      {
        type: 'LINKAPP',
        linkApp: linkApp('document'),
        platformIcon: 'GOOGLEDRIVE',
        title: 'Document',
        subtitle: 'Share a PDF',
      },
      {
        type: 'PLATFORM',
        platform: { name: 'typeform', stylizedName: 'Typeform', linkApps: [linkApp('typeform')] },
        platformIcon: 'UNKNOWN',
        title: 'Typeform',
        subtitle: 'Ask something',
      },
    ],
    getProtectedLink: ({ input }: Input<{ id: string }>, call) => findProtectedLink(call, input.id),
    protectedLinks: (_args, call) => protectedLinksOf(call),
    // The id may be missing or of another type. It then equals no link's id and ends as not found.
    publicOnboardingGetPublicLink: ({ input }: Input<{ id?: unknown }>, call) => findProtectedLink(call, input.id),
  },
  mutations: {
    createLink: ({ input }: Input<NewLink>, call) => addProtectedLink(call, input),
    publicOnboardingCreateEmptyLink: ({ input }: Input<NewLink>, call) => addProtectedLink(call, input),
    deleteProfile: ({ input: { name } }: Input<{ name: string }>, call) => {
      const account = call.user.accounts.find(({ username }) => username === name);
      if (!account) throw notFound('Profile');
      // Compares the objects themselves: the account in use must stay, since the current call
      // still refers to it.
      if (account === call.account) throw forbidden('Switch to another account first');
      // Removes the account from the existing array in place. The account was found in this same
      // array, so indexOf cannot return -1 here.
      call.user.accounts.splice(call.user.accounts.indexOf(account), 1);
      return { result: 'SUCCESS' };
    },
  },
  routes: {
    'GET /link-types/:id/settings.json': ({ params: { id = '' } }) => json(definitionOf(id)),
    'GET /link-types/:id/icon.svg': ({ params: { id = '' } }) => respond(iconOf(id), 'image/svg+xml'),
  },
};
