import { answer, json } from '../../base/answers.ts';
import type { Area } from '../../base/area.ts';
import { forbidden, notFound } from '../../base/refusal.ts';
import { linkTypeCatalogue } from './catalogue.ts';
import { DEFINITIONS } from './definitions.ts';
import { iconOf } from './icon.ts';
import { linkApp, protectedLink, protectedLinksOf, type ProtectedLink } from './protectedLinks.ts';

type Input<Fields> = { input: Fields };

const ALL = Object.keys(DEFINITIONS);

function definitionOf(id = '') {
  const definition = Object.hasOwn(DEFINITIONS, id) ? DEFINITIONS[id] : undefined;
  if (!definition) throw notFound('Link app');
  return definition;
}

/** What can be added to a page, and the definitions from which the app builds the settings of link apps. */
export const linkApps: Area = {
  queries: {
    getLinkTypes: ({ uuid, withRecommended }: { uuid?: string | null; withRecommended?: boolean | null }, call) => {
      if (uuid) call.ownAccount(uuid);
      return linkTypeCatalogue(withRecommended ?? false);
    },
    getLinkAppDetails: () => ALL.map(linkApp),
    getLinkApps: ({ input: { ids } }: Input<{ ids?: string[] | null }>) => (ids ?? ALL).map(linkApp),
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
    getProtectedLink: ({ input: { id } }: Input<{ id: string }>, call) => {
      const found = protectedLinksOf(call).find((link) => link.id === id);
      if (!found) throw notFound('Link');
      return found;
    },
    protectedLinks: (_args, call) => protectedLinksOf(call),
    publicOnboardingGetPublicLink: ({ input: { id } }: Input<{ id?: unknown }>, call) => {
      const found = protectedLinksOf(call).find((link) => link.id === id);
      if (!found) throw notFound('Link');
      return found;
    },
  },
  mutations: {
    createLink: ({ input }: Input<{ linkAppId: string }>, call) => {
      const link = protectedLink(input);
      protectedLinksOf(call).unshift(link);
      return link;
    },
    publicOnboardingCreateEmptyLink: ({ input }: Input<{ linkAppId: string }>, call) => {
      const link = protectedLink(input);
      protectedLinksOf(call).unshift(link);
      return link;
    },
    deleteProfile: ({ input: { name } }: Input<{ name: string }>, call) => {
      const account = call.user.accounts.find(({ username }) => username === name);
      if (!account) throw notFound('Profile');
      if (account === call.account) throw forbidden('Switch to another account first');
      call.user.accounts.splice(call.user.accounts.indexOf(account), 1);
      return { result: true };
    },
  },
  types: {
    ProtectedLink: { linkApp: ({ linkAppId }: ProtectedLink) => linkApp(linkAppId) },
  },
  routes: {
    'GET /link-types/:id/settings.json': ({ params: { id } }) => json(definitionOf(id)),
    'GET /link-types/:id/icon.svg': ({ params: { id = '' } }) => answer(iconOf(id), 'image/svg+xml'),
  },
};
