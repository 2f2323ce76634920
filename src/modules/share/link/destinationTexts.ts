import type { Lookup } from '@/i18n/translate';
import { ShareOption } from '@/modules/links/shared/constants';
import type { Link } from '@/modules/links/shared/Link';
import { titleOrUrl } from '@/modules/links/shared/urls/linkUrls';
import { cleanUrl, toShareableUrl, withoutTracking } from './shortLinkUrls';

/** What a link's short link does with this option. */
export function getOptionText(t: Lookup['t'], link: Link, option: ShareOption): string {
  if (option === ShareOption.TO_PROFILE) {
    return t('ShareLinkScreens:destination.TO_PROFILE', { title: titleOrUrl(link) });
  }
  const url = toShareableUrl(link.url);
  if (!url) return t('ShareLinkScreens:destination.DIRECT_NO_URL');
  // Only the profile asks visitors to unlock a link.
  const isLocked = Boolean(link.rules?.gate?.activeOrder?.length);
  return t(`ShareLinkScreens:destination.${isLocked ? 'DIRECT_LOCKED' : 'DIRECT'}`, { url: cleanUrl(url) });
}

/** What a short link does that leads where no option would. */
export const getOtherText = (t: Lookup['t'], destinationUrl: string): string =>
  t('ShareLinkScreens:destination.OTHER', { url: cleanUrl(withoutTracking(destinationUrl)) });
