/*
 * Keeps each account's row of icons and the row's place on the page. Mutations work on the row of
 * the call's current account and answer with its user, while the Account resolvers pass the
 * account they are asked about. An icon is identified by its type, and its order comes from
 * position, not from its index in the array.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid } from '../../base/refusal.ts';
import { accountState } from '../../base/state.ts';
import { seedSocialIcons, type SocialIcon } from './seeds.ts';
import { iconUrl } from './urls.ts';

const rowOf = accountState((account) => ({ place: 'TOP', icons: seedSocialIcons(account) }));

/**
 * Sorts a copy of the array, but the icons in it are the stored objects.
 */
export const socialIconsOf = (call: Call, account?: Account): SocialIcon[] =>
  rowOf(call, account).icons.toSorted((one, other) => one.position - other.position);

export const socialIconsPlaceOf = (call: Call, account?: Account): string => rowOf(call, account).place;

/** The row of platform icons on the page. */
export const socialIcons: Area = {
  mutations: {
    updateSocialLink: (
      { updateSocialLink: { type, url: entered, active } }: { updateSocialLink: Omit<SocialIcon, 'position'> },
      call,
    ) => {
      const { icons } = rowOf(call);
      // Runs before any write, so a refused entry changes nothing.
      const url = iconUrl(type, entered);
      const known = icons.find((icon) => icon.type === type);
      if (known) Object.assign(known, { url, active });
      else icons.push({ type, url, active, position: Math.max(-1, ...icons.map(({ position }) => position)) + 1 });
      return { user: call.user };
    },
    updateSocialLinksPosition: (
      {
        updateSocialLinksPosition: { socialLinksPosition },
      }: { updateSocialLinksPosition: { socialLinksPosition: string } },
      call,
    ) => {
      rowOf(call).place = socialLinksPosition;
      return { user: call.user };
    },
    reorderSocialLinks: (
      {
        reorderSocialLinks: { socialLinks },
      }: { reorderSocialLinks: { socialLinks: Pick<SocialIcon, 'type' | 'position'>[] } },
      call,
    ) => {
      const { icons } = rowOf(call);
      if (socialLinks.some(({ type }) => !icons.some((icon) => icon.type === type))) {
        throw invalid({ socialLinks: 'Only saved icons can be put in order' });
      }
      const places = socialLinks.map(({ position }) => position).toSorted((one, other) => one - other);
      // Sorted places must equal their indexes, which rules out gaps and duplicates: 0, 2 fails at
      // index 1, and so does 0, 0.
      if (places.some((place, index) => place !== index)) throw invalid({ socialLinks: 'Places are counted from 0' });
      // The app omits icons without a URL; they go to the end.
      const placeOf = (icon: SocialIcon) =>
        socialLinks.find(({ type }) => type === icon.type)?.position ?? icons.length;
      // Renumbers all icons without gaps. With A, B and C saved and C, A requested, B's place is
      // 3, so it sorts last and ends at 2. Icons left out share one place and keep their array
      // order, as the sort is stable.
      for (const [position, icon] of icons.toSorted((one, other) => placeOf(one) - placeOf(other)).entries()) {
        icon.position = position;
      }
      return { user: call.user };
    },
  },
  types: {
    Account: {
      socialLinks: (account: Account, _args, call) => socialIconsOf(call, account),
      socialLinksPosition: (account: Account, _args, call) => socialIconsPlaceOf(call, account),
    },
  },
};
