/*
 * Declares the screens of the earnings module, tying each route to its view and header options.
 * The views are imported lazily, so their code isn't loaded along with these declarations.
 */
import {
  lazyScreen,
  modal,
  screen,
  tab,
  titled,
  withBack,
  withDone,
  withTabButton,
  withTabHeader,
} from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

/**
 * Shared by the tab and the wallet screen, so a change to the view shows in both.
 */
const WalletView = lazyScreen(() => import('./wallet/WalletView'));

/** Only the compact tabs have it. The others open the wallet as a screen. */
export const EarningsScreen = tab({
  name: HomeTabRoutes.Earnings,
  component: WalletView,
  options: { ...withTabHeader({ screen: 'earnings' }), ...withTabButton('earnings') },
});

export const WalletScreen = screen({
  name: RootRoutes.Wallet,
  component: WalletView,
  options: { ...titled('Settings:walletScreen.title'), ...withDone },
});

/**
 * Has no title here, unlike the other screens, since `modal` is its only option.
 */
export const TransactionScreen = screen({
  name: RootRoutes.Transaction,
  component: lazyScreen(() => import('./activity/TransactionView')),
  options: modal,
});

export const ShopSettingsScreen = screen({
  name: RootRoutes.ShopSettings,
  component: lazyScreen(() => import('./settings/ShopSettingsView')),
  options: { ...titled('Settings:shopScreen.screenTitle'), ...withBack },
});

/**
 * Uses the same title key as the shop settings, so changing that text renames both headers.
 */
export const CommissionSettingsScreen = screen({
  name: RootRoutes.CommissionSettings,
  component: lazyScreen(() => import('./settings/CommissionSettingsView')),
  options: { ...titled('Settings:shopScreen.screenTitle'), ...withBack },
});
