/*
 * Declares the settings tab and the pages around it for the navigator: each gets a route name, a
 * component behind a dynamic import, and its options. Options are put together by spreading small
 * fragments, so where two set the same key the later one wins. Where they depend on route params
 * or on the user store they are a function, which reads those values when the navigator asks for
 * the options and not when this module loads. A new page needs its route name as well as a
 * declaration here.
 */
import { UserStore } from '@/core/user/UserStore';
import {
  lazyScreen,
  modal,
  screen,
  sheet,
  tab,
  titled,
  withBack,
  withDone,
  withHelp,
  withTabButton,
  withTabHeader,
} from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { hasAccountSearch } from './switchAccount/hasAccountSearch';

/**
 * Its name comes from `HomeTabRoutes`, as it is built with `tab`. The other declarations take
 * theirs from `RootRoutes`.
 */
export const SettingsScreen = tab({
  name: HomeTabRoutes.Settings,
  component: lazyScreen(() => import('./tab/SettingsView')),
  options: { ...withTabHeader({ screen: 'more' }), ...withTabButton('more') },
});

/**
 * Title and help are both passed as translation keys, with the namespace before the colon and the
 * path after it.
 */
export const SEOSettingScreen = screen({
  name: RootRoutes.SEOSetting,
  component: lazyScreen(() => import('./page/SEOSettingView')),
  options: { ...titled('Settings:corvessaSettingsGroup.seo'), ...withDone, ...withHelp('URL:seoHelp') },
});

export const SocialLinksScreen = screen({
  name: RootRoutes.SocialLinks,
  component: lazyScreen(() => import('./socialIcons/SocialLinksView')),
  options: { ...titled('Settings:socialLinkScreen.title'), ...withDone, ...withHelp('URL:socialIconHelp') },
});

export const SupportBannerScreen = screen({
  name: RootRoutes.SupportBanner,
  component: lazyScreen(() => import('./page/SupportBannerView')),
  options: {
    ...titled('Settings:corvessaSettingsGroup.supportBanner'),
    ...withDone,
    ...withHelp('URL:supportBannerHelp'),
  },
});

export const SensitiveMaterialScreen = screen({
  name: RootRoutes.SensitiveMaterial,
  component: lazyScreen(() => import('./page/SensitiveMaterial')),
  options: {
    ...titled('Settings:corvessaSettingsGroup.sensitiveMaterial'),
    ...withDone,
    ...withHelp('SensitiveMaterialScreen:helpUrl'),
  },
});

/**
 * The header reads the `buttonText` key, so rewording that text rewords this title too.
 */
export const DeleteAccountScreen = screen({
  name: RootRoutes.DeleteAccount,
  component: lazyScreen(() => import('./user/DeleteAccount')),
  options: { ...titled('Settings:deleteAccountScreen.buttonText'), ...withBack },
});

export const MailingListScreen = screen({
  name: RootRoutes.MailingList,
  component: lazyScreen(() => import('./mailingList/MailingList')),
  options: { ...titled('MailingListScreen:headerTitle'), ...withBack },
});

export const CommerceScreen = screen({
  name: RootRoutes.CommerceIntegrations,
  component: lazyScreen(() => import('./payPal/CommerceView')),
  options: { ...titled('Settings:commerceGroup.title'), ...withBack, ...withHelp('URL:supportBannerHelp') },
});

export const AnalyticsIntegrationScreen = screen({
  name: RootRoutes.AnalyticsSettings,
  component: lazyScreen(() => import('./tracking/AnalyticsIntegrationsView')),
  options: { ...titled('Settings:corvessaSettingsGroup.analyticsIntegrations'), ...withDone },
});

/**
 * The `modal` fragment is the whole of the options, so no title, button or help is set here. It
 * opens from the analytics page and lies on top of it: two steps back lead to the settings.
 */
export const FacebookPixelIntegrationModal = screen({
  name: RootRoutes.FacebookPixelIntegrationModal,
  component: lazyScreen(() => import('./tracking/FacebookPixelIntegrationView')),
  options: modal,
});

export const GoogleAnalyticsIntegrationModal = screen({
  name: RootRoutes.GoogleAnalyticsIntegrationModal,
  component: lazyScreen(() => import('./tracking/GoogleAnalyticsIntegrationView')),
  options: modal,
});

/**
 * `useOpenSubscribeSettings` opens this route too, and relies on the screen beneath getting
 * `focus` again once this one is left.
 */
export const SubscribeSettingsScreen = screen({
  name: RootRoutes.SubscribeSettings,
  component: lazyScreen(() => import('./audience/SubscribeSettingsView')),
  options: {
    ...titled('Settings:corvessaSettingsGroup.subscribeSettings'),
    ...withDone,
    ...withHelp('URL:subscribeSettingsHelp'),
  },
});

export const AffiliateProgramSettingsScreen = screen({
  name: RootRoutes.AffiliateProgramSettings,
  component: lazyScreen(() => import('./audience/AffiliateProgramSettingsView')),
  options: {
    ...titled('Settings:corvessaSettingsGroup.affiliateProgram'),
    ...withDone,
    ...withHelp('Settings:affiliateProgramSettings.helpUrl'),
  },
});

export const SettingsComingSoonScreen = screen({
  name: RootRoutes.SettingsComingSoon,
  component: lazyScreen(() => import('./offers/SettingsComingSoonView')),
  // With the type `MailingList` the title key is `Settings:comingSoon.MailingList.headerTitle`, so
  // a new type needs a translation under its exact name. Navigating here without params would
  // throw.
  options: ({ route }) => ({ ...titled(`Settings:comingSoon.${route.params.type}.headerTitle`), ...withBack }),
});

export const MyInformationScreen = screen({
  name: RootRoutes.MyInformation,
  component: lazyScreen(() => import('./user/MyInformation')),
  options: { ...titled('MyInformationScreen:headerTitle'), ...withDone },
});

/** For a page that covers the screen. Below a sheet that screen would stay, and keep the focus. */
const modalPage = { ...sheet, ...modal };

export const SwitchAccountModal = screen({
  name: RootRoutes.SwitchAccount,
  component: lazyScreen(() => import('./switchAccount/SwitchAccountView')),
  // Reads the store through `getState`, since options are no component and can't use a hook. That
  // is no subscription: a change of the user doesn't by itself compute the options again. As a
  // function it sees the user of the moment, where a plain object would keep the one from when the
  // module was loaded.
  options: () => (hasAccountSearch(UserStore.getState().user) ? modalPage : sheet),
});

/**
 * Without a header the navigator draws neither title nor back button, so whatever leads on from
 * here has to be in the view.
 */
export const NoAccountSelectedScreen = screen({
  name: RootRoutes.NoAccountSelected,
  component: lazyScreen(() => import('./switchAccount/NoAccountSelectedView')),
  options: { headerShown: false },
});

export const ArchiveSettingsScreen = screen({
  name: RootRoutes.ArchiveSettings,
  component: lazyScreen(() => import('./page/ArchiveSettingsView')),
  options: { ...titled('Settings:corvessaSettingsGroup.archive'), ...withDone },
});

/**
 * In `modalPage` the keys of `modal` win over those of `sheet`, and what only `sheet` sets still
 * applies.
 */
export const SocialPlannerModal = screen({
  name: RootRoutes.SocialPlanner,
  component: lazyScreen(() => import('./offers/SocialPlannerView')),
  options: modalPage,
});

export const WebviewScreen = screen({
  name: RootRoutes.Webview,
  component: lazyScreen(() => import('./webView/WebviewScreenView')),
  // Whoever navigates here decides how the page comes in and which way it is swiped off. The
  // params object must be there, even if its fields are left out.
  options: ({ route: { params } }) => ({
    headerShown: false,
    presentation: params.presentation,
    animation: params.animation,
    gestureDirection: params.gestureDirection,
  }),
});

export const OpenSourceLibrariesScreen = screen({
  name: RootRoutes.OpenSourceLibraries,
  component: lazyScreen(() => import('./licences/OpenSourceLibrariesView')),
  options: { ...titled('Settings:legalGroup.openSourceLibraries'), ...withBack, headerShadowVisible: false },
});

export const OpenSourceLicenseReaderScreen = screen({
  name: RootRoutes.OpenSourceLicenseReader,
  component: lazyScreen(() => import('./licences/OpenSourceLicenseReaderView')),
  // The title is the name that the caller passes, so it needs the params. The two `header…Visible`
  // keys stand after `withBack` and win over anything it sets under the same names; moved before
  // it, they could be overridden.
  options: ({ route }) => ({
    ...titled(route.params.name),
    ...withBack,
    headerBackVisible: false,
    headerShadowVisible: false,
  }),
});
