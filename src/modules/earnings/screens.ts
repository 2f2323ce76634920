import {
  modal,
  plainScreen,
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

export const EarningsScreen = tab({
  name: HomeTabRoutes.Earnings,
  component: plainScreen('Global:earnings'),
  options: { ...withTabHeader({ screen: 'earnings' }), ...withTabButton('earnings') },
});

export const WalletScreen = screen({
  name: RootRoutes.Wallet,
  component: plainScreen('Settings:walletScreen.title'),
  options: { ...titled('Settings:walletScreen.title'), ...withDone },
});

export const TransactionScreen = screen({
  name: RootRoutes.Transaction,
  component: plainScreen('Settings:transactionScreen.title'),
  options: modal,
});

export const ShopSettingsScreen = screen({
  name: RootRoutes.ShopSettings,
  component: plainScreen('Settings:shopScreen.screenTitle'),
  options: { ...titled('Settings:shopScreen.screenTitle'), ...withBack },
});

export const CommissionSettingsScreen = screen({
  name: RootRoutes.CommissionSettings,
  component: plainScreen('Settings:commissionScreen.screenTitle'),
  options: { ...titled('Settings:shopScreen.screenTitle'), ...withBack },
});
