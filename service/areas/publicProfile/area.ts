/*
 * Answers queries about a profile's moderation state and lets the signed-in user read and save the
 * page as one record. Public queries find any account by name, whereas the protected one searches
 * only the user's own accounts. Saving works on the call's current account and returns the links
 * and profile read back after the change.
 */
import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { moderateUrl } from '../../story/urls.ts';
import { Bio, PageTitle } from '../account/accountUpdate.ts';
import { protectedLinksOf } from '../linkApps/protectedLinks.ts';
import { countedLinks, type CountedLink } from '../links/counted.ts';
import { pictureUrl } from '../pictures/area.ts';
import { profileOf } from './profile.ts';

function anyAccountByName({ world }: Call, name: unknown): Account {
  const account = typeof name === 'string' ? world.people.accountByUsername(name) : undefined;
  if (!account) throw notFound('Profile');
  return account;
}

/**
 * Another user's name fails just like one that doesn't exist, so the answer doesn't reveal which
 * it was.
 */
function ownAccountByName(call: Call, name: unknown): Account {
  const account = call.user.accounts.find(({ username }) => username === name);
  if (!account) throw notFound('Profile');
  return account;
}

const MODERATION = { safe: null, sensitive: 'SensitiveContentWarning', unsafe: 'Ban' } as const;

/**
 * A link judged safe maps to null, which is returned as it is; the other two verdicts are wrapped
 * in the nested shape of actions and rules.
 */
function moderationOf({ url }: CountedLink) {
  const action = MODERATION[moderateUrl(url)];
  return action && { actions: [{ action, rules: [{ action }] }] };
}

const SaveInput = v.object({
  profile: v.optional(v.partial(v.object({ title: PageTitle, bio: Bio })), {}),
});

/** The public profile's moderation state, and reading and saving the page as one record. */
export const publicProfile: Area = {
  queries: {
    // The lookup is made only for its refusal: an unknown name throws instead of getting an empty
    // state.
    getPublicProfile: ({ input: { name } }: { input: { name: string } }, call) => {
      anyAccountByName(call, name);
      return { contentModerationActions: null };
    },
    getPublicLinks: ({ input: { name } }: { input: { name: string } }, call) =>
      countedLinks(call, anyAccountByName(call, name))
        .filter(({ active }) => active)
        .map((link) => ({ id: String(link.id), contentModerationActions: moderationOf(link) })),
    protectedProfile: ({ input: { name } }: { input: { name?: unknown } }, call) =>
      profileOf(call, ownAccountByName(call, name)),
    publicScrapeSocialUrlForProfileData: ({ input: { url } }: { input: { url?: unknown } }, { world }) => {
      const name = typeof url === 'string' && URL.canParse(url) ? new URL(url).pathname.replace(/[/@]/g, '') : '';
      if (!name) throw invalid({ url: 'No address of a profile' });
      return { name, bio: `The latest from ${name}`, imageUrl: pictureUrl(world, `portrait-${name}`) };
    },
  },
  mutations: {
    save: ({ input }: { input: unknown }, call) => {
      const saved = v.safeParse(SaveInput, input);
      if (!saved.success) throw invalid({ profile: saved.issues[0].message });
      const { account } = call;
      const { title, bio } = saved.output.profile;
      // A field that was left out keeps its value. The account is changed in place and only after
      // validation, so a refused input alters nothing and the profile built next shows the new
      // values.
      Object.assign(account, { pageTitle: title ?? account.pageTitle, description: bio ?? account.description });
      return { links: protectedLinksOf(call), profile: profileOf(call, account) };
    },
  },
};
