/** Stored values survive app updates, so never rename a key. */
export const AsyncStorageKeys = {
  OnboardingCompleted: 'ONBOARDING_COMPLETED',
  UserHasAccount: 'USER_HAS_ACCOUNT',
  AppStartUp: 'APP_START_UP',
  PushNotificationPermissionRequested: 'PUSH_NOTIFICATION_PERMISSION_REQUESTED',
  ATTPermissionRequested: 'ATT_PERMISSION_REQUESTED',
  SessionExpiry: 'SESSION_EXPIRY',
  SessionStart: 'SESSION_START',
  SessionId: 'SESSION_ID',
  InsightsIntroduction: 'INSIGHTS_INTRODUCTION',
  ColorScheme: 'COLOR_SCHEME',
  FeatureFlags: 'FEATURE_FLAGS',
  FeatureFlagsWn: 'FEATURE_FLAGS_WAREHOUSE_NATIVE',
  DizoOnboardingCollectionCompleted: 'DIZO_ONBOARDING_COLLECTION_COMPLETED',
  DizoOnboardingPostCompleted: 'DIZO_ONBOARDING_POST_COMPLETED',
  DizoMyProductsTooltipCompleted: 'DIZO_MY_PRODUCTS_TOOLTIP_COMPLETED',
  DizoShopTabBadgeTapped: 'DIZO_SHOP_TAB_BADGE_TAPPED',
  DizoNewUserShopModalDismissed: 'DIZO_NEW_USER_SHOP_MODAL_DISMISSED',
  DizoRecentSearches: 'DIZO_RECENT_SEARCHES',
  DizoRecentlyViewed: 'DIZO_RECENTLY_VIEWED',
  DizoCreateShoppablePostCardDismissed: 'DIZO_CREATE_SHOPPABLE_POST_CARD_DISMISSED',
  DizoShopTabTooltipCompleted: 'DIZO_SHOP_TAB_TOOLTIP_COMPLETED',
  DizoShareTooltipCompleted: 'DIZO_SHARE_TOOLTIP_COMPLETED',
  DizoAutoAffiliateLinksModalDismissed: 'DIZO_AUTO_AFFILIATE_LINKS_MODAL_DISMISSED',
  EventContextAttributes: 'EVENT_CONTEXT_ATTRIBUTES',
  AmazonOnboardingEnrollmentOngoing: 'AMAZON_ONBOARDING_ENROLLMENT_ONGOING',
  DizoEarningsUpsellTooltipShown: 'DIZO_EARNINGS_UPSELL_TOOLTIP_SHOWN',
  DizoWalletApplyAlertSeen: 'DIZO_WALLET_APPLY_ALERT_SEEN',
  DizoWalletSetupShopSeen: 'DIZO_WALLET_SETUP_SHOP_SEEN',
  SocialPlanningModalContinueClicked: 'SOCIAL_PLANNING_MODAL_CONTINUE_CLICKED',
} as const;

/** Keys of `AsyncStorageSession`. */
export const AsyncStorageSessionKeys = {
  DizoCommissionBonusViewed: 'DIZO_COMMISSION_BONUS_VIEWED',
} as const;
