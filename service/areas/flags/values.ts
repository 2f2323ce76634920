/*
 * Defines which flags exist and what they are by default, for two projects told apart by SDK key.
 * `flagDocuments` builds the defaults for a given origin, because the app store links lead back to
 * this service. `KNOWN_VALUES` lists the alternatives to offer for each config, with the default's
 * variant or setting first. Both draw on the same constants and helpers, so that defaults and
 * alternatives agree.
 */
import { MAIN_FLAGS_KEY, USER_FLAGS_KEY } from '../../settings.ts';

/**
 * A gate is on or off, while a config is a whole object stored under its name.
 */
export type FlagDocument = { gates: Record<string, boolean>; configs: Record<string, Record<string, unknown>> };

/** Gates that only change styling or remove something. All others are on, so that every feature can be tried. */
const GATES_OFF = new Set(['black_button_primary', 'cohort_4b_enabled']);

/**
 * A gate must be listed here or in `USER_GATES` to be served at all, and overrides of unlisted
 * names are refused. Listing a name turns it on unless it is also in `GATES_OFF`.
 */
const MAIN_GATES = [
  'appearance_whitelabel',
  'analytics_extended_date_range_90_days',
  'analytics_extended_date_range_1_year',
  'analytics_time_to_click',
  'analytics_trend_mobile',
  'analytics_click_through_rate',
  'analytics_unique_metrics',
  'settings_google_analytics',
  'settings_custom_meta_description',
  'settings_tiktok_pixel',
  'settings_integration_email',
  'settings_custom_utm_parameters',
  'settings_facebook_pixel',
  'feature_linkeditor_groups',
  'feature_link_app_search_mobile',
  'snapchat-social-share',
  'enable_link_shortening_on_native_mobile',
  'enable_visual_link_previews',
  'qr_code_logo_toggle_1',
  'feature_complementary_custom_theme_properties',
  'feature_tiktok_profile_mobile',
  'feature_instagram_link_app_mobile',
  'mobile_app_profile_builder_social_icons',
  'improve_profile_-_hero_avatar',
  'mobile_store_enabled',
  'black_button_primary',
];

/**
 * The second project's gates. They are kept apart because each SDK key receives only its own
 * project's names.
 */
const USER_GATES = [
  'mobile_store_ugc_instagram_auth',
  'mobile_store_ugc_tiktok_auth',
  'mobile_social_management',
  'mobile_shop_payments_onboarding',
  'mobile_app_tavrel_dialog',
  'shop_search_screen_filter_and_sort',
  'cohort_4b_enabled',
  'mobile-link-config-panel-header',
];

/**
 * The order matters: the choice labelled `two` takes the first two, `lake-white` and `lake-black`.
 * The label `eight` has to be changed along with the length of this list.
 */
const THEMES = ['lake-white', 'lake-black', 'spray', 'noir', 'air-black', 'smoke', 'air-white', 'orrindale'];
/**
 * A lookup by domain, not a list. The label `two` among the known values counts these entries.
 */
const RETAILERS = { 'claywarehouse.example': true, 'kilnandco.example': true };

/**
 * Several configs share this one object, so changing it in place would change them all.
 */
const control = { variant: 'control' };

/** Default values of each flag project, by SDK key. */
export const flagDocuments = (origin: string): Record<string, FlagDocument> => ({
  [MAIN_FLAGS_KEY]: {
    gates: gatesOf(MAIN_GATES),
    configs: {
      mobile_app_config: {
        minimumVersion: '1.0.0',
        showOutage: false,
        appStoreUrl: `${origin}/pages/apps.apple.com/app/corvessa`,
        playStoreUrl: `${origin}/pages/play.google.com/store/apps/details`,
      },
      mobile_app_image_settings: pictureSizes(1),
      appearance_selection_onboarding_themes_list: { appearanceThemeKeys: THEMES },
      snapchat_creative_kit_config: { oauth_client_id: 'local' },
      commission_bonus_rates: { bonusRate: 1 },
    },
  },
  [USER_FLAGS_KEY]: {
    gates: gatesOf(USER_GATES),
    configs: {
      monetizable_domains_list: { domains: RETAILERS },
      search_link_apps_entry_point: control,
      mobile_app_brazil: { variant: 'test' },
      mobile_app_france: control,
      feature_linkeditor_dnd_v2: { variant: 'CONTROL' },
      'auto_monetization_-_black_friday': control,
      mobile_bottom_tab_style: control,
    },
  },
});

/**
 * For `mobile_store_enabled` and `black_button_primary` this gives true and false. As a `const` it
 * is usable only once the module has loaded, which is enough because `flagDocuments` calls it
 * later.
 */
const gatesOf = (names: string[]) => Object.fromEntries(names.map((name) => [name, !GATES_OFF.has(name)]));

/** The config values that the app understands, by the label of their button on the control page. */
export const KNOWN_VALUES: Record<string, Record<string, Record<string, unknown>>> = {
  mobile_bottom_tab_style: variants('control', 'icon_with_text', 'icons_only'),
  search_link_apps_entry_point: variants('control', 'share_content_header_location', 'screen_header'),
  feature_linkeditor_dnd_v2: variants('CONTROL', 'PANEL_REORDERING'),
  mobile_app_brazil: variants('test', 'control'),
  mobile_app_france: variants('control', 'test'),
  'auto_monetization_-_black_friday': variants('control', 'test'),
  commission_bonus_rates: { none: { bonusRate: 1 }, double: { bonusRate: 2 } },
  mobile_app_config: {
    running: { minimumVersion: '1.0.0', showOutage: false },
    outage: { minimumVersion: '1.0.0', showOutage: true },
    'update needed': { minimumVersion: '99.0.0', showOutage: false },
  },
  mobile_app_image_settings: { full: pictureSizes(1), quarter: pictureSizes(0.25) },
  appearance_selection_onboarding_themes_list: {
    eight: { appearanceThemeKeys: THEMES },
    two: { appearanceThemeKeys: THEMES.slice(0, 2) },
  },
  snapchat_creative_kit_config: { own: { oauth_client_id: 'local' }, missing: { oauth_client_id: 'DEFAULT' } },
  monetizable_domains_list: { two: { domains: RETAILERS }, none: { domains: {} } },
};

/**
 * This has to stay a function declaration. `KNOWN_VALUES` calls it while the module loads, before
 * this line is reached, and a `const` would throw there.
 */
function pictureSizes(scale: number) {
  // Only the sides scale, not the quality. With 0.25 the sides 2000, 1000 and 600 become 500, 250
  // and 150.
  const square = (side: number) => ({ width: side * scale, height: side * scale, quality: 0.8 });
  return { profileBackground: square(2000), linkThumbnail: square(1000), profilePicture: square(600) };
}

/**
 * Hoisted for the same reason as `pictureSizes`.
 */
function variants(...names: string[]) {
  // Each name serves as both label and value, unchanged: `variants('test', 'control')` gives
  // `test` with `{ variant: 'test' }`, then `control`. Case is kept, so `CONTROL` and `control`
  // are different variants.
  return Object.fromEntries(names.map((variant) => [variant, { variant }]));
}
