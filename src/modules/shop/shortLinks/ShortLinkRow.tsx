import { getUsernameFromUser } from '@/core/user/User';
import { UserStore } from '@/core/user/UserStore';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, SkeletonLoader } from '@/modules/common';
import { CopyLink } from '@/modules/share/shared/CopyLink';
import { copyUrl } from '@/modules/share/shared/copyUrl';
import { openShare } from '@/modules/share/shared/openShare';
import { BorderRadiuses } from '@/theme/Sizes';
import type { ShortLinkTarget } from './shortLinkRequests';
import { useShopShortLink } from './useShopShortLink';

type Props = {
  target: ShortLinkTarget;
  id: string | undefined;
  /** The button opens the share sheet, and copies the link as well. */
  shares?: boolean;
  onPress?: () => void;
};

/** The short link of an item in the shop, as soon as the service has made it, with a button to copy or share it. */
export function ShortLinkRow({ target, id, shares = false, onPress }: Props) {
  const { t } = useTranslation();
  const { shortLink, loading } = useShopShortLink(target, id);
  if (loading) return <SkeletonLoader width="100%" height={56} containerStyles={{ borderRadius: BorderRadiuses.MD }} />;
  if (!shortLink) return null;

  const title = t(shares ? 'Global:share.shareButton' : 'Global:share.copyButton');

  function copyOrShare() {
    EventTracking.trackEvent('ScreenInteracted', { interactionType: 'Button', interactionFeatures: { title } });
    Haptics.light();
    onPress?.();
    if (shares) void openShare({ username: getUsernameFromUser(UserStore.getState().user), uri: shortLink });
    void copyUrl(shortLink, 'Global:share.copyAlertSuccess');
  }

  return <CopyLink uri={shortLink} buttonTitle={title} onButtonPress={copyOrShare} />;
}
