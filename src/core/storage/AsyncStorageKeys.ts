/** Stored data survives app updates, so never change the texts, only their names here. */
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
  UserFeatureFlags: 'FEATURE_FLAGS_WAREHOUSE_NATIVE',
  ShopOnboardingCollectionCompleted: 'DIZO_ONBOARDING_COLLECTION_COMPLETED',
  ShopOnboardingPostCompleted: 'DIZO_ONBOARDING_POST_COMPLETED',
  ShopMyProductsTooltipCompleted: 'DIZO_MY_PRODUCTS_TOOLTIP_COMPLETED',
  ShopTabBadgeTapped: 'DIZO_SHOP_TAB_BADGE_TAPPED',
  NewUserShopModalDismissed: 'DIZO_NEW_USER_SHOP_MODAL_DISMISSED',
  ShopRecentSearches: 'DIZO_RECENT_SEARCHES',
  ShopRecentlyViewed: 'DIZO_RECENTLY_VIEWED',
  CreateShoppablePostCardDismissed: 'DIZO_CREATE_SHOPPABLE_POST_CARD_DISMISSED',
  ShopTabTooltipCompleted: 'DIZO_SHOP_TAB_TOOLTIP_COMPLETED',
  ShopShareTooltipCompleted: 'DIZO_SHARE_TOOLTIP_COMPLETED',
  AutoAffiliateLinksModalDismissed: 'DIZO_AUTO_AFFILIATE_LINKS_MODAL_DISMISSED',
  EventContextAttributes: 'EVENT_CONTEXT_ATTRIBUTES',
  AmazonOnboardingEnrollmentOngoing: 'AMAZON_ONBOARDING_ENROLLMENT_ONGOING',
  EarningsUpsellTooltipShown: 'DIZO_EARNINGS_UPSELL_TOOLTIP_SHOWN',
  WalletApplyAlertSeen: 'DIZO_WALLET_APPLY_ALERT_SEEN',
  WalletSetupShopSeen: 'DIZO_WALLET_SETUP_SHOP_SEEN',
  SocialPlanningModalContinueClicked: 'SOCIAL_PLANNING_MODAL_CONTINUE_CLICKED',
} as const;

/** Keys of `AsyncStorageSession`. */
export const AsyncStorageSessionKeys = {
  CommissionBonusViewed: 'DIZO_COMMISSION_BONUS_VIEWED',
} as const;
