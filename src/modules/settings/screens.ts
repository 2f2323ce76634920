import {
  lazyScreen,
  modal,
  plainScreen,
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

export const SettingsScreen = tab({
  name: HomeTabRoutes.Settings,
  component: lazyScreen(() => import('./SettingsView')),
  options: { ...withTabHeader({ screen: 'more' }), ...withTabButton('more') },
});

export const SEOSettingScreen = screen({
  name: RootRoutes.SEOSetting,
  component: plainScreen('Settings:corvessaSettingsGroup.seo'),
  options: { ...titled('Settings:corvessaSettingsGroup.seo'), ...withDone, ...withHelp('URL:seoHelp') },
});

export const SocialLinksScreen = screen({
  name: RootRoutes.SocialLinks,
  component: plainScreen('Settings:socialLinkScreen.title'),
  options: { ...titled('Settings:socialLinkScreen.title'), ...withDone, ...withHelp('URL:socialIconHelp') },
});

export const SupportBannerScreen = screen({
  name: RootRoutes.SupportBanner,
  component: plainScreen('Settings:corvessaSettingsGroup.supportBanner'),
  options: {
    ...titled('Settings:corvessaSettingsGroup.supportBanner'),
    ...withDone,
    ...withHelp('URL:supportBannerHelp'),
  },
});

export const SensitiveMaterialScreen = screen({
  name: RootRoutes.SensitiveMaterial,
  component: plainScreen('Settings:corvessaSettingsGroup.sensitiveMaterial'),
  options: {
    ...titled('Settings:corvessaSettingsGroup.sensitiveMaterial'),
    ...withDone,
    ...withHelp('SensitiveMaterialScreen:helpUrl'),
  },
});

export const DeleteAccountScreen = screen({
  name: RootRoutes.DeleteAccount,
  component: plainScreen('Settings:deleteAccountScreen.buttonText'),
  options: { ...titled('Settings:deleteAccountScreen.buttonText'), ...withBack },
});

export const MailingListScreen = screen({
  name: RootRoutes.MailingList,
  component: plainScreen('MailingListScreen:headerTitle'),
  options: { ...titled('MailingListScreen:headerTitle'), ...withBack },
});

export const CommerceScreen = screen({
  name: RootRoutes.CommerceIntegrations,
  component: plainScreen('Settings:corvessaSettingsGroup.commerceIntegration'),
  options: { ...titled('Settings:commerceGroup.title'), ...withBack, ...withHelp('URL:supportBannerHelp') },
});

export const AnalyticsIntegrationScreen = screen({
  name: RootRoutes.AnalyticsSettings,
  component: plainScreen('Settings:corvessaSettingsGroup.analyticsIntegrations'),
  options: { ...titled('Settings:corvessaSettingsGroup.analyticsIntegrations'), ...withDone },
});

export const FacebookPixelIntegrationModal = screen({
  name: RootRoutes.FacebookPixelIntegrationModal,
  component: plainScreen('Settings:corvessaSettingsGroup.analyticsIntegrations'),
  options: modal,
});

export const GoogleAnalyticsIntegrationModal = screen({
  name: RootRoutes.GoogleAnalyticsIntegrationModal,
  component: plainScreen('Settings:corvessaSettingsGroup.analyticsIntegrations'),
  options: modal,
});

export const SubscribeSettingsScreen = screen({
  name: RootRoutes.SubscribeSettings,
  component: plainScreen('Settings:corvessaSettingsGroup.subscribeSettings'),
  options: {
    ...titled('Settings:corvessaSettingsGroup.subscribeSettings'),
    ...withDone,
    ...withHelp('URL:subscribeSettingsHelp'),
  },
});

export const AffiliateProgramSettingsScreen = screen({
  name: RootRoutes.AffiliateProgramSettings,
  component: plainScreen('Settings:corvessaSettingsGroup.affiliateProgram'),
  options: {
    ...titled('Settings:corvessaSettingsGroup.affiliateProgram'),
    ...withDone,
    ...withHelp('Settings:affiliateProgramSettings.helpUrl'),
  },
});

export const SettingsComingSoonScreen = screen({
  name: RootRoutes.SettingsComingSoon,
  component: plainScreen('Global:settings'),
  options: ({ route }) => ({ ...titled(`Settings:comingSoon.${route.params.type}.headerTitle`), ...withBack }),
});

export const MyInformationScreen = screen({
  name: RootRoutes.MyInformation,
  component: plainScreen('MyInformationScreen:headerTitle'),
  options: { ...titled('MyInformationScreen:headerTitle'), ...withDone },
});

export const SwitchAccountModal = screen({
  name: RootRoutes.SwitchAccount,
  component: plainScreen('pages:account'),
  options: sheet,
});

export const ArchiveSettingsScreen = screen({
  name: RootRoutes.ArchiveSettings,
  component: plainScreen('Settings:corvessaSettingsGroup.archive'),
  options: { ...titled('Settings:corvessaSettingsGroup.archive'), ...withDone },
});

export const SocialPlannerModal = screen({
  name: RootRoutes.SocialPlanner,
  component: plainScreen('Settings:socialPlannerGroup.title'),
  options: sheet,
});

export const WebviewScreen = screen({
  name: RootRoutes.Webview,
  component: plainScreen('Global:preview'),
  options: ({ route: { params } }) => ({
    headerShown: false,
    presentation: params.presentation,
    animation: params.animation,
    gestureDirection: params.gestureDirection,
  }),
});

export const OpenSourceLibrariesScreen = screen({
  name: RootRoutes.OpenSourceLibraries,
  component: plainScreen('Settings:legalGroup.openSourceLibraries'),
  options: { ...titled('Settings:legalGroup.openSourceLibraries'), ...withBack, headerShadowVisible: false },
});

export const OpenSourceLicenseReaderScreen = screen({
  name: RootRoutes.OpenSourceLicenseReader,
  component: plainScreen('Settings:legalGroup.openSourceLibraries'),
  options: ({ route }) => ({
    ...titled(route.params.name),
    ...withBack,
    headerBackVisible: false,
    headerShadowVisible: false,
  }),
});
