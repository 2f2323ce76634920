/*
 * Holds the settings tab as a table of groups and rows, and filters it by what the selected
 * account may see. The table is built once, when the module loads, so it cannot use hooks:
 * conditions get a `SettingsAccess`, and presses get a `SettingsActions`, both passed in from the
 * rendering side. `visibleGroups` applies the conditions to groups first and then to their rows.
 * Helpers such as `opens` turn a route into a press handler whose parameters are checked by type.
 */
import type { ComponentType } from 'react';
import { i18nInstance } from '@/i18n/language';
import type { TextKey } from '@/i18n/TextKey';
import type { IconName } from '@/modules/common';
import type { RootParameters, RootRoute } from '@/navigation/routes/RootParameters';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Intercom } from '@/services/helpCentre/Intercom';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { openSocialPlanner } from '../offers/socialPlanner';
import { DarkModeSwitch } from './DarkModeSwitch';
import { SocialIntegrationCards } from './SocialIntegrationCards';
import { WalletSettingsHint } from './WalletSettingsHint';

/** What decides which rows the selected account sees. */
export type SettingsAccess = {
  /**
   * Enough by itself for the shop settings and the commissions, but only within a group that
   * `hasWallet` has let through.
   */
  hasStore: boolean;
  /**
   * Decides on the whole shop group. While it is false, the store, banner and eligibility fields
   * change nothing.
   */
  hasWallet: boolean;
  isInBannerGroup: boolean;
  isEligibleForShops: boolean;
  hasSocialPlanner: boolean;
  hasSubscribers: boolean;
  canResetPassword: boolean;
  /**
   * Also true after a failed load, so that the cards can offer a retry.
   */
  hasSocialIntegrations: boolean;
};

/**
 * What rows can do but the table cannot reach by itself, as these functions come from hooks.
 */
export type SettingsActions = {
  /**
   * Takes any string as a name. The check that a route gets its own parameters is made earlier, in
   * `opens`.
   */
  navigate: (name: string, params?: object) => void;
  resetPassword: () => unknown;
  logOut: () => unknown;
};

/**
 * Shared by groups and rows, so that one test in `visibleGroups` serves both.
 */
type Conditional = {
  /** Unique within the tab. */
  id: string;
  /**
   * Left out for what is shown to everyone.
   */
  isShown?: (access: SettingsAccess) => boolean;
};

export type SettingsRowRecord = Conditional & {
  title: TextKey;
  icon?: IconName;
  hasArrow?: boolean;
  /** Shown at the end of the row. */
  hint?: ComponentType;
  /**
   * Left out where the hint is the control itself, as with the dark mode switch.
   */
  onPress?: (actions: SettingsActions) => unknown;
};

/** Content that takes the place of a row. */
type FullViewRecord = Conditional & { fullView: ComponentType };

export type SettingsGroupRecord = Conditional & {
  title?: TextKey;
  iconColor?: ThemedColor;
  /**
   * Read-only because the table is shared by all callers. Filtering makes new arrays.
   */
  items: readonly (SettingsRowRecord | FullViewRecord)[];
};

/**
 * Makes the parameters required only for routes that need them. `opens(RootRoutes.Wallet)`
 * compiles with the name alone, while a route whose parameters cannot be undefined, left without
 * them, is a type error.
 */
type ParamsOf<Name extends RootRoute> = undefined extends RootParameters[Name] ? [] : [params: RootParameters[Name]];

/**
 * Works in two steps: the first call fixes the route while the table is built, and the function it
 * returns navigates when the row is pressed. For a route without parameters, `params` is
 * undefined.
 */
const opens =
  <Name extends RootRoute>(name: Name, ...[params]: ParamsOf<Name>) =>
  ({ navigate }: SettingsActions) =>
    navigate(name, params);

/**
 * The address is translated on press and not when the module loads, so it follows the language in
 * use at that moment. The title is passed on as a key.
 */
const opensPage = (url: TextKey, title: TextKey) => (actions: SettingsActions) =>
  opens(RootRoutes.Webview, { url: i18nInstance.t(url), title, presentation: 'modal' })(actions);

/**
 * The order here is the order on the screen, for the groups and for the rows within them.
 */
const groups: readonly SettingsGroupRecord[] = [
  {
    id: 'shop',
    title: 'Settings:shopGroup.title',
    // Stands on the group, so without a wallet the commissions and shop settings go too, even for
    // an account with a store.
    isShown: ({ hasWallet }) => hasWallet,
    items: [
      {
        id: 'wallet',
        title: 'Settings:walletScreen.title',
        icon: 'banknote',
        hint: WalletSettingsHint,
        onPress: opens(RootRoutes.Wallet),
      },
      {
        id: 'shopSettings',
        title: 'Settings:shopScreen.title',
        icon: 'shop',
        isShown: ({ hasStore }) => hasStore,
        onPress: opens(RootRoutes.ShopSettings),
      },
      {
        id: 'commissions',
        title: 'Settings:commissionScreen.title',
        icon: 'percent',
        // Any one of the three will do. A wallet and `isInBannerGroup` without a store give the
        // wallet and commissions rows, but no shop settings.
        isShown: ({ hasStore, isInBannerGroup, isEligibleForShops }) =>
          hasStore || isInBannerGroup || isEligibleForShops,
        onPress: opens(RootRoutes.CommissionSettings),
      },
    ],
  },
  {
    id: 'planner',
    // Set on the group and not on its only row, as a group whose rows are all hidden would still
    // be returned, with no items.
    isShown: ({ hasSocialPlanner }) => hasSocialPlanner,
    items: [
      {
        id: 'socialPlanner',
        title: 'Settings:socialPlannerGroup.title',
        icon: 'calendar',
        // Navigation is handed over as a callback, so the route opens only when
        // `openSocialPlanner` calls it.
        onPress: (actions) => openSocialPlanner(() => opens(RootRoutes.SocialPlanner)(actions)),
      },
    ],
  },
  {
    id: 'page',
    title: 'Settings:corvessaSettingsGroup.title',
    iconColor: ThemedColors.iconLinkEditorActive,
    items: [
      {
        id: 'supportBanner',
        title: 'Settings:corvessaSettingsGroup.supportBanner',
        icon: 'heart',
        onPress: opens(RootRoutes.SupportBanner),
      },
      {
        id: 'mailingList',
        title: 'Settings:corvessaSettingsGroup.mailingList',
        icon: 'mail',
        onPress: opens(RootRoutes.SettingsComingSoon, { type: 'MailingList' }),
      },
      {
        id: 'sensitiveMaterial',
        title: 'Settings:corvessaSettingsGroup.sensitiveMaterial',
        icon: 'eyeOff',
        onPress: opens(RootRoutes.SensitiveMaterial),
      },
      {
        id: 'seo',
        title: 'Settings:corvessaSettingsGroup.seo',
        icon: 'search',
        onPress: opens(RootRoutes.SEOSetting),
      },
      {
        id: 'analyticsIntegrations',
        title: 'Settings:corvessaSettingsGroup.analyticsIntegrations',
        icon: 'analytics',
        onPress: opens(RootRoutes.AnalyticsSettings),
      },
      {
        id: 'subscribe',
        title: 'Settings:corvessaSettingsGroup.subscribeSettings',
        icon: 'bell',
        // Stands on the row, because the rest of this group is shown to everyone.
        isShown: ({ hasSubscribers }) => hasSubscribers,
        onPress: opens(RootRoutes.SubscribeSettings),
      },
      {
        id: 'socialIcons',
        title: 'Settings:corvessaSettingsGroup.socialIcons',
        icon: 'atSign',
        onPress: opens(RootRoutes.SocialLinks),
      },
      {
        id: 'affiliateProgram',
        title: 'Settings:corvessaSettingsGroup.affiliateProgram',
        icon: 'link',
        onPress: opens(RootRoutes.AffiliateProgramSettings),
      },
      {
        id: 'archive',
        title: 'Settings:corvessaSettingsGroup.archive',
        icon: 'archive',
        onPress: opens(RootRoutes.ArchiveSettings),
      },
    ],
  },
  {
    id: 'account',
    title: 'Settings:accountGroup.title',
    items: [
      {
        id: 'myInformation',
        title: 'Settings:accountGroup.myInformation',
        icon: 'user',
        onPress: opens(RootRoutes.MyInformation),
      },
      {
        id: 'resetPassword',
        title: 'Settings:accountGroup.resetPassword.title',
        icon: 'lock',
        isShown: ({ canResetPassword }) => canResetPassword,
        // Called without arguments, so nothing about the row or the press reaches the reset.
        onPress: ({ resetPassword }) => resetPassword(),
      },
    ],
  },
  {
    id: 'socialIntegrations',
    title: 'Settings:socialIntegrationsGroup.title',
    // Hides the title together with the cards.
    isShown: ({ hasSocialIntegrations }) => hasSocialIntegrations,
    items: [{ id: 'socialIntegrationCards', fullView: SocialIntegrationCards }],
  },
  {
    id: 'display',
    title: 'Settings:displayGroup.title',
    items: [{ id: 'darkMode', title: 'Settings:displayGroup.darkMode', icon: 'moon', hint: DarkModeSwitch }],
  },
  {
    id: 'help',
    title: 'Settings:helpSupportGroup.title',
    items: [
      {
        id: 'helpTopics',
        title: 'Settings:helpSupportGroup.helpTopics',
        // Needs none of the actions, as the help centre is presented by its own service and not
        // through a route.
        onPress: () => Intercom.present('articles'),
      },
      {
        id: 'askQuestion',
        title: 'Settings:helpSupportGroup.askQuestion',
        onPress: () => Intercom.present('messenger'),
      },
    ],
  },
  {
    id: 'legal',
    title: 'Settings:legalGroup.title',
    items: [
      {
        id: 'terms',
        title: 'Settings:legalGroup.termsConditions',
        onPress: opensPage('URL:termsAndConditionsHelp', 'Settings:termsAndConditionsScreen.title'),
      },
      {
        id: 'privacy',
        title: 'Settings:legalGroup.privacyPolicy',
        onPress: opensPage('URL:privacyPolicyHelp', 'Settings:privacyPolicyScreen.title'),
      },
      {
        id: 'openSource',
        title: 'Settings:legalGroup.openSourceLibraries',
        onPress: opens(RootRoutes.OpenSourceLibraries),
      },
    ],
  },
  {
    id: 'session',
    items: [
      { id: 'logOut', title: 'Global:logout', icon: 'logOut', hasArrow: false, onPress: ({ logOut }) => logOut() },
    ],
  },
];

/** The groups and rows to show, in order. */
export function visibleGroups(access: SettingsAccess): SettingsGroupRecord[] {
  // Only a missing condition falls back to true. A condition that returns false stays false, as
  // `??` replaces just null and undefined.
  const isVisible = ({ isShown }: Conditional) => isShown?.(access) ?? true;
  // Each group is copied with a filtered list, which leaves the shared table whole for the next
  // call. With only `hasWallet` set, the shop group comes back with the wallet row alone, and
  // groups without conditions keep all their unconditional rows.
  return groups.filter(isVisible).map((group) => ({ ...group, items: group.items.filter(isVisible) }));
}
