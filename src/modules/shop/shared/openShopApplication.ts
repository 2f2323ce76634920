import { appLinks } from '@/core/settings/appLinks';
import { Environment } from '@/core/settings/Environment';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

/** Opens the web page where a creator applies for a shop. */
export const openShopApplication = (): void =>
  navigateTo(RootRoutes.Webview, {
    url: appLinks.CORVESSA_BETA,
    title: 'Shop:tabTooltips.applyToShopsTitle',
    autoCloseUrl: Environment.PROFILE_ENDPOINT,
    presentation: 'fullScreenModal',
  });
