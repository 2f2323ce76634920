/** Routes of the stacks nested inside a root route. */
export const AppIntroductionRoutes = {
  Landing: 'AppIntroduction.Landing',
  PushNotificationPermissionPrompt: 'AppIntroduction.PushNotificationPermissionPrompt',
  AppTrackingTransparencyPrompt: 'AppIntroduction.AppTrackingTransparencyPrompt',
} as const;

/**
 * `RootRoute` names the onboarding stack itself, so it is part of the root route type and
 * `navigateTo` accepts it without params. The other names aren't in that type:
 * `navigateTo('Corvessa.ThankYou')` doesn't compile, whereas
 * `navigateTo('Corvessa.OnboardingRoot')` does.
 */
export const OnboardingRoutes = {
  RootRoute: 'Corvessa.OnboardingRoot',
  OnboardingVerticals: 'Corvessa.OnboardingVerticals',
  OnboardingAppearanceSelection: 'Corvessa.OnboardingAppearanceSelection',
  ThankYou: 'Corvessa.ThankYou',
} as const;

/** Sharing the profile. */
export const ShareRoutes = {
  Main: 'Corvessa.Share.Main',
  QRCode: 'Corvessa.Share.QRCode',
  SocialPlatforms: 'Corvessa.Share.SocialPlatforms',
  SingleSocialPlatform: 'Corvessa.Share.SingleSocialPlatform',
  ShareTo: 'Corvessa.Share.ShareTo',
} as const;

/** Sharing one link. */
export const ShareLinkRoutes = {
  Main: 'Corvessa.ShareLink.Main',
  Destination: 'Corvessa.ShareLink.Destination',
  Customize: 'Corvessa.ShareLink.Customize',
  NotifySubscribers: 'Corvessa.ShareLink.NotifySubscribers',
} as const;
