import { useMemo } from 'react';
import { SocialLinksPosition, type SocialLinkType } from '@/api/generated/enumerations';
import { useGetSocialIconsQuery } from '@/api/generated/operations';
import { useLoadState } from '@/modules/common';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { getSocialIconsConfig, type SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { socialIconQueue } from '../../shared/socialIcons/socialIconQueue';

/** The account's social icons. All components share one response. */
export function useSocialIcons(type?: SocialLinkType) {
  const { data, error, refetch } = useGetSocialIconsQuery();
  const account = data?.currentUser?.selectedAccount;
  // A response without an account is a failure too.
  const { isLoading, hasFailed, onRetry } = useLoadState({ data: account, error: data ?? error, refetch });
  useRereadOnReturn(socialIconQueue, Boolean(account));
  const platforms = useMemo(() => getSocialIconsConfig(data), [data]);
  const socialIcons = useMemo(() => savedIconsIn(platforms), [platforms]);
  return {
    /** Everything that an icon can lead to, with the account's icon for it. */
    platforms,
    /** The account's icons, in the page's order. */
    socialIcons,
    /** Whether there is an icon of the given type, or any. */
    hasSocialIcons: type ? socialIcons.some((icon) => icon.type === type) : socialIcons.length > 0,
    /** Null until there was an icon: then there is nothing to place. */
    position: account?.socialLinks?.length ? (account.socialLinksPosition ?? SocialLinksPosition.Bottom) : null,
    isLoading,
    hasFailed,
    onRetry,
  };
}

/** An icon that was removed still has a record, without a URL. */
const savedIconsIn = (platforms: readonly SocialIconConfig[]): SocialIconConfig[] =>
  platforms.filter(({ url }) => url !== '').sort((one, other) => (one.position ?? 0) - (other.position ?? 0));
