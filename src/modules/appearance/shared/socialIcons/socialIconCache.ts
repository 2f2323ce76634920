/*
 * Edits and checks the cached response of the social icons query. The edits go through
 * `changeAccount`, which merges the fields that a callback returns into the selected account and
 * leaves the rest of the response as it was. The checks read the same query back and compare it
 * with what was asked for, so that a change can be recognised as stored without its own response.
 */
import type { ApolloCache } from '@apollo/client';
import type { SocialLinksPosition, SocialLinkType } from '@/api/generated/enumerations';
import { GetSocialIconsDocument } from '@/api/generated/operations';
import type { GetSocialIconsQuery, SocialLinkInput } from '@/api/generated/types';
import { SocialUrlHelpers } from './SocialUrlHelpers';

type Account = NonNullable<NonNullable<GetSocialIconsQuery['currentUser']>['selectedAccount']>;
type Icon = NonNullable<Account['socialLinks']>[number];

/** Does nothing if the icons aren't cached. */
function changeAccount(cache: ApolloCache, change: (account: Account) => Partial<Account>): void {
  cache.updateQuery({ query: GetSocialIconsDocument }, (response) => {
    const user = response?.currentUser;
    // Returning undefined makes `updateQuery` write nothing.
    if (!user?.selectedAccount) return undefined;
    return { currentUser: { ...user, selectedAccount: { ...user.selectedAccount, ...change(user.selectedAccount) } } };
  });
}

export const changeIconsPosition = (cache: ApolloCache, socialLinksPosition: SocialLinksPosition): void =>
  changeAccount(cache, () => ({ socialLinksPosition }));

/** Adds the icon if the account has none of this type. */
export const changeIcon = (cache: ApolloCache, { type, url, active }: SocialLinkInput): void =>
  changeAccount(cache, ({ socialLinks }) => {
    const icons = socialLinks ?? [];
    if (icons.some((icon) => icon.type === type)) {
      return { socialLinks: icons.map((icon) => (icon.type === type ? { ...icon, url, active } : icon)) };
    }
    // One past the highest position, where a missing one counts as 0. Icons at 0 and 3 give 4. The
    // -1 makes the first icon of an account start at 0, as `Math.max` without arguments would be
    // -Infinity.
    const position = Math.max(-1, ...icons.map((icon) => icon.position ?? 0)) + 1;
    return { socialLinks: [...icons, { __typename: 'SocialLink', type, url, active, position }] };
  });

export const changeIconOrder = (cache: ApolloCache, order: readonly SocialLinkType[]): void =>
  changeAccount(cache, ({ socialLinks }) => {
    const positionOf = ({ type, position }: Icon) => {
      // The index in `order` becomes the position. An icon whose type isn't listed keeps the one
      // it has.
      const index = type ? order.indexOf(type) : -1;
      return index === -1 ? position : index;
    };
    return { socialLinks: socialLinks?.map((icon) => ({ ...icon, position: positionOf(icon) })) ?? null };
  });

export const readIcons = (cache: ApolloCache): GetSocialIconsQuery | undefined =>
  cache.readQuery({ query: GetSocialIconsDocument }) ?? undefined;

/** Whether the service has accepted the change, going by the icons as they were last read from it. */
export const isIconStored = (cache: ApolloCache, { type, url, active }: SocialLinkInput): boolean =>
  SocialUrlHelpers.getUrl(type, readIcons(cache)) === url &&
  SocialUrlHelpers.getActive(type, readIcons(cache)) === active;

/**
 * Expects the same numbers that `changeIconOrder` writes: the first type at 0, the next at 1. An
 * empty order counts as stored.
 */
export const isIconOrderStored = (cache: ApolloCache, order: readonly SocialLinkType[]): boolean =>
  order.every((type, position) => SocialUrlHelpers.getPosition(type, readIcons(cache)) === position);

export const isIconsPositionStored = (cache: ApolloCache, position: SocialLinksPosition): boolean =>
  readIcons(cache)?.currentUser?.selectedAccount?.socialLinksPosition === position;
