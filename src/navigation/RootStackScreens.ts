/*
 * Lists the screens that the root stack registers in each route set. `RootNavigator` renders the
 * current set and adds `Common` to it, except when signed out. When the set changes, React
 * Navigation drops the open screens that the new one doesn't register. An entry is either a single
 * screen or a group, whose header options apply to its children.
 */
import { AddNewLinkScreen } from '@/modules/addLink/screens';
import { CalendarScreen } from '@/modules/analytics/screens';
import { CreatorCoachScreen } from '@/modules/coach/screens';
import {
  ActionSheetWrapperScreen,
  screen,
  type AnyScreenRecord,
  type ScreenGroup,
  type ScreenOptions,
} from '@/modules/common';
import {
  CommissionSettingsScreen,
  ShopSettingsScreen,
  TransactionScreen,
  WalletScreen,
} from '@/modules/earnings/screens';
import {
  EditLinkDetailsScreen,
  MoveLinkIntoCollectionScreen,
  MusicStreamingServicesScreen,
} from '@/modules/linkEditor/screens';
import { OnboardingAppearanceSelectionScreen, OnboardingNavigator } from '@/modules/onboarding/screens';
import * as settings from '@/modules/settings/screens';
import {
  NotificationLimitsScreen,
  NotificationPreviewScreen,
  NotifySubscribersScreen,
  ShareLinkStackNavigatorScreen,
  ShareStackNavigatorScreen,
} from '@/modules/share/screens';
import * as shop from '@/modules/shop/screens';
import { Spacing } from '@/theme/Sizes';
import { HomeTabNavigatorScreen } from './homeTabs/screens';
import { AppIntroductionNavigator } from './introduction/screens';
import type { RouteSet } from './routeSet';
import { SignInScreen } from './signIn/screens';

/**
 * A screen may be in several sets, as `SwitchAccountModal` is, but not twice in one set or in both
 * a set and `Common`: React Navigation throws on two screens of the same name in one navigator.
 * The table's `Record` type demands a list for each route set, so a new set doesn't compile
 * without one.
 */
type Entries = readonly (AnyScreenRecord | ScreenGroup)[];

/**
 * Reaches the grouped screens through `ownHeader`, and the ungrouped ones through `RootNavigator`,
 * which spreads it into their options.
 */
export const paddedHeader: ScreenOptions = {
  headerLeftContainerStyle: { paddingHorizontal: Spacing.MD },
  headerRightContainerStyle: { paddingHorizontal: Spacing.MD },
};

/** Screens set their own header buttons, so the stack's default back button is hidden. */
const ownHeader: ScreenOptions = {
  ...paddedHeader,
  headerBackVisible: false,
  // Leaves the left side empty until a screen's own options replace it: they take precedence over
  // those of the group.
  headerLeft: () => null,
  headerShadowVisible: false,
};

/**
 * Grouping doesn't change how a screen is reached: its name is used as if it stood alone. The
 * order within this group doesn't matter either, since the set's initial screen comes before it.
 */
const links: ScreenGroup = {
  type: 'Group',
  screenOptions: ownHeader,
  children: [
    EditLinkDetailsScreen,
    MusicStreamingServicesScreen,
    AddNewLinkScreen,
    NotifySubscribersScreen,
    NotificationLimitsScreen,
    NotificationPreviewScreen,
    MoveLinkIntoCollectionScreen,
  ],
};

/**
 * Registered in the `Authenticated` set alone, like the other two groups. Their navigation key
 * holds the account's uuid there, so the open ones close on a switch of accounts.
 */
const shopGroup: ScreenGroup = {
  type: 'Group',
  screenOptions: ownHeader,
  children: [
    shop.CollectionScreen,
    shop.PostScreen,
    shop.EditCollectionProductsScreen,
    shop.EditPostProductsScreen,
    shop.EditAddedProductsScreen,
    shop.AddNewUgcScreen,
    shop.AddShopProductScreen,
    shop.AddFromMyProductsScreen,
    shop.AddFromCatalogScreen,
    shop.EditProductScreen,
    shop.ProductDetailsScreen,
    shop.PreviewProductScreen,
    shop.ViewCatalogProductScreen,
    shop.ShopOnboardingScreen,
    shop.ShopOnboardingShopOptInScreen,
    shop.ShopOnboardingInfoScreen,
    shop.BannerSectionsScreen,
    shop.CollectionTemplateScreen,
    shop.ProductListScreen,
    shop.VendorsListScreen,
    shop.ShopSearchScreen,
    shop.RecentlyViewedProductsScreen,
    shop.RecentSearchesScreen,
    shop.FilterByRetailerScreen,
    shop.FilterByPriceScreen,
    shop.AddProductsScreen,
    shop.ShopGuidedBuilderScreen,
    shop.ShareCollectionScreen,
  ],
};

/**
 * Shared header options hold this group together, not the module: it also takes in screens from
 * earnings and onboarding.
 */
const settingsGroup: ScreenGroup = {
  type: 'Group',
  screenOptions: ownHeader,
  children: [
    settings.SEOSettingScreen,
    settings.SocialLinksScreen,
    settings.SupportBannerScreen,
    settings.SensitiveMaterialScreen,
    settings.DeleteAccountScreen,
    settings.MailingListScreen,
    settings.CommerceScreen,
    settings.AnalyticsIntegrationScreen,
    settings.FacebookPixelIntegrationModal,
    settings.GoogleAnalyticsIntegrationModal,
    settings.SubscribeSettingsScreen,
    settings.AffiliateProgramSettingsScreen,
    settings.SettingsComingSoonScreen,
    settings.MyInformationScreen,
    settings.SwitchAccountModal,
    OnboardingAppearanceSelectionScreen,
    settings.ArchiveSettingsScreen,
    WalletScreen,
    TransactionScreen,
    ShopSettingsScreen,
    CommissionSettingsScreen,
    settings.SocialPlannerModal,
  ],
};

/** The first entry of each set is its initial screen. */
export const RootStackScreens: Record<RouteSet | 'Common', Entries> = {
  Unauthenticated: [SignInScreen],
  Onboarding: [OnboardingNavigator],
  AccountChoice: [settings.NoAccountSelectedScreen, settings.SwitchAccountModal],
  AppIntroduction: [AppIntroductionNavigator],
  Authenticated: [
    HomeTabNavigatorScreen,
    ShareStackNavigatorScreen,
    ShareLinkStackNavigatorScreen,
    links,
    shopGroup,
    settingsGroup,
    CalendarScreen,
    CreatorCoachScreen,
  ],
  /** Available in every signed-in route set. */
  Common: [
    screen(ActionSheetWrapperScreen),
    settings.WebviewScreen,
    settings.OpenSourceLibrariesScreen,
    settings.OpenSourceLicenseReaderScreen,
  ],
};
