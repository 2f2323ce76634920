import { storePages } from '../settings/appLinks';

/** Used until the flags have loaded. Names and values must match the flag service's. */
export const FeatureFlagDefaults = {
  /** Gates of the main project, which targets accounts. */
  gates: {
    appearance_whitelabel: false,
    analytics_extended_date_range_90_days: true,
    analytics_extended_date_range_1_year: true,
    analytics_time_to_click: false,
    analytics_trend_mobile: false,
    analytics_click_through_rate: true,
    analytics_unique_metrics: false,
    settings_google_analytics: false,
    settings_custom_meta_description: false,
    settings_tiktok_pixel: false,
    settings_integration_email: false,
    settings_custom_utm_parameters: false,
    settings_facebook_pixel: false,
    feature_linkeditor_groups: false,
    feature_link_app_search_mobile: false,
    'snapchat-social-share': false,
    enable_link_shortening_on_native_mobile: false,
    enable_visual_link_previews: false,
    qr_code_logo_toggle_1: false,
    feature_complementary_custom_theme_properties: false,
    feature_tiktok_profile_mobile: false,
    feature_instagram_link_app_mobile: false,
    mobile_app_profile_builder_social_icons: false,
    'improve_profile_-_hero_avatar': false,
    mobile_store_enabled: false,
    black_button_primary: false,
  },
  /** Gates of the project that targets users. */
  userGates: {
    mobile_store_ugc_instagram_auth: false,
    mobile_store_ugc_tiktok_auth: false,
    mobile_social_management: false,
    mobile_shop_payments_onboarding: false,
    mobile_app_tavrel_dialog: false,
    shop_search_screen_filter_and_sort: false,
    cohort_4b_enabled: false,
    'mobile-link-config-panel-header': false,
  },
  configs: {
    mobile_app_config: {
      minimumVersion: '1.20.0',
      showOutage: false,
      appStoreUrl: storePages.ios,
      playStoreUrl: storePages.android,
    },
    mobile_app_image_settings: {
      profileBackground: { width: 2000, height: 2000, quality: 0.8 },
      linkThumbnail: { width: 1000, height: 1000, quality: 0.8 },
      profilePicture: { width: 600, height: 600, quality: 0.8 },
    },
    appearance_selection_onboarding_themes_list: {
      appearanceThemeKeys: [
        'lake-white',
        'lake-black',
        'spray',
        'noir',
        'air-black',
        'smoke',
        'air-white',
        'orrindale',
      ],
    },
    snapchat_creative_kit_config: { oauth_client_id: 'DEFAULT' },
    commission_bonus_rates: { bonusRate: 1 },
  },
  userConfigs: {
    monetizable_domains_list: { domains: {} },
  },
  /** Experiments of the project that targets users. */
  experiments: {
    search_link_apps_entry_point: { variant: 'control' },
    mobile_app_brazil: { variant: 'control' },
    mobile_app_france: { variant: 'control' },
    feature_linkeditor_dnd_v2: { variant: 'CONTROL' },
    'auto_monetization_-_black_friday': { variant: 'control' },
    mobile_bottom_tab_style: { variant: 'control' },
  },
};
