import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { lazyScreen, Toast } from '@/modules/common';
import { ShopBottomSheetStore, useShopBottomSheetStore } from '../stores/ShopBottomSheetStore';
import { SocialAuthDialogStore, useSocialAuthDialogStore } from '../stores/SocialAuthDialogStore';

const ShopOverlays = lazyScreen(() => import('./ShopOverlays'));

/**
 * The shop's sheets that any screen can open, through their stores. Mounted once, beside the navigator: it loads and
 * renders nothing before one of them is opened.
 */
export function ShopOverlayHost() {
  const { t } = useTranslation();
  const isSheetOpen = useShopBottomSheetStore(({ currentScreen }) => currentScreen !== null);
  const isDialogOpen = useSocialAuthDialogStore(({ bottomSheetSocialAuth }) => bottomSheetSocialAuth !== null);
  const isNeeded = isSheetOpen || isDialogOpen;
  const [isLoaded, setIsLoaded] = useState(false);

  useEffect(() => {
    if (!isNeeded) return;
    ShopOverlays.preload().then(
      () => setIsLoaded(true),
      () => {
        // So that the next press tries again.
        ShopBottomSheetStore.setState({ currentScreen: null });
        SocialAuthDialogStore.setState({ bottomSheetSocialAuth: null });
        Toast.show({ type: 'error', message: t('Global:noInternet') });
      },
    );
  }, [isNeeded, t]);

  return isLoaded && <ShopOverlays />;
}
