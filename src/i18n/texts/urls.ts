/*
 * Maps text keys to the addresses of help and legal pages, built once when the module loads from
 * the help centre's base, the site's pages and the shared support links. The keys have the
 * `namespace:path` form of the translated texts, and `as const` keeps each key and value as a
 * literal type. Pages that several keys share are constants above the table, so that one edit
 * moves all their links. Removing a key isn't the same as having no page: for an absent key
 * `templateFor` warns and returns the key's path as if it were the text.
 */
import { helpCentre, sitePage } from '@/core/settings/externalPage';
import { shortLinkHost } from '@/core/settings/publicSite';
import { supportLinks } from '@/core/settings/supportLinks';

/**
 * Shared by twelve keys: four of the `noData` links and every `listConfig` link but the one for
 * subscribers. Commerce and social icons use it in `listConfig` only; their `noData` links go to
 * `understandAnalytics`.
 */
const analyticsCharts = `${helpCentre}/analytics-charts`;
/**
 * Serves the `noData` links of both email and SMS as well as the mailing list's email help. The
 * mailing list's SMS help has a page of its own, so a change here doesn't reach it.
 */
const emailSignUp = `${helpCentre}/email-sign-up`;
/**
 * Used by the gate's help link in the config panel and by the sensitive material screen, which
 * therefore open the same page.
 */
const sensitiveContent = `${helpCentre}/sensitive-content`;
/**
 * The `noData` link for activity and for both kinds of per-link analytics.
 */
const shareProfile = `${helpCentre}/share-your-corvessa`;
/**
 * Used in four places: the subscribe settings, both analytics links for subscribers and the help
 * link for notifying subscribers.
 */
const subscribe = `${helpCentre}/subscribe`;
/**
 * Must stay without a fragment of its own, because the social icons entry appends one: the result
 * ends in `/understand-analytics#social-icons`.
 */
const understandAnalytics = `${helpCentre}/understand-analytics`;

/** URLs of help and legal pages, the same in every language. An empty string means that there is no page. */
export const urls = {
  'URL:termsAndConditionsHelp': sitePage('s/terms--nojs/'),
  'URL:privacyPolicyHelp': sitePage('s/privacy--nojs/'),
  'URL:supportBannerHelp': `${helpCentre}/support-banner`,
  'URL:seoHelp': `${helpCentre}/custom-meta`,
  'URL:scheduleLinkHelp': `${helpCentre}/schedule-links`,
  'URL:amazonAffiliateHelp': supportLinks.AMAZON_AFFILIATE.INFLUENCER,
  'URL:socialIconHelp': `${helpCentre}/social-icons`,
  'URL:subscribeSettingsHelp': subscribe,

  'LinkEditor:tooltip.AMAZON_PRODUCT.supportLink': supportLinks.AMAZON_AFFILIATE.INFLUENCER,
  'LinkEditor:tooltip.RSS_FEED.supportLink': supportLinks.AMAZON_AFFILIATE.RSS_FEED,
  'ConfigPanel:GATED_LINK.gateHelpLink.none': '',
  'ConfigPanel:GATED_LINK.gateHelpLink.passcode': `${helpCentre}/code-lock`,
  'ConfigPanel:GATED_LINK.gateHelpLink.age': `${helpCentre}/age-lock`,
  'ConfigPanel:GATED_LINK.gateHelpLink.sensitiveContent': sensitiveContent,
  'ConfigPanel:REQUEST.helpLink': `${helpCentre}/request-link`,
  'ConfigPanel:COMMERCE_PAY_LINK.helpLink': `${helpCentre}/support-me-link`,
  'ConfigPanel:RSS_FEED.importantInfo.linkUrl': `${helpCentre}/rss-2-specification`,
  'ConfigPanel:MUSIC_LINK.questionMark.url': supportLinks.MUSIC_LINK,
  'ConfigPanel:FORM_LINK.helpLink': `${helpCentre}/form-link`,
  'paymentConfig:addPaymentUrl': sitePage('admin/settings/commerce-integrations'),

  'Analytics:noData.activity.ctaUrl': shareProfile,
  'Analytics:noData.subscribers.ctaUrl': subscribe,
  'Analytics:noData.top-links.ctaUrl': analyticsCharts,
  'Analytics:noData.top-locations.ctaUrl': analyticsCharts,
  'Analytics:noData.top-referrers.ctaUrl': analyticsCharts,
  'Analytics:noData.device-analytics.ctaUrl': analyticsCharts,
  'Analytics:noData.mailing-list-integrations.ctaUrl': '',
  'Analytics:noData.email.ctaUrl': emailSignUp,
  'Analytics:noData.sms.ctaUrl': emailSignUp,
  'Analytics:noData.commerce.ctaUrl': understandAnalytics,
  'Analytics:noData.social-icons.ctaUrl': `${understandAnalytics}#social-icons`,
  'Analytics:noData.per-link-classic.ctaUrl': shareProfile,
  'Analytics:noData.per-link-commerce.ctaUrl': shareProfile,
  'Analytics:listConfig.activity.helpLink': analyticsCharts,
  'Analytics:listConfig.top-links.helpLink': analyticsCharts,
  'Analytics:listConfig.subscribers.helpLink': subscribe,
  'Analytics:listConfig.commerce.helpLink': analyticsCharts,
  'Analytics:listConfig.top-locations.helpLink': analyticsCharts,
  'Analytics:listConfig.top-referrers.helpLink': analyticsCharts,
  'Analytics:listConfig.device-analytics.helpLink': analyticsCharts,
  'Analytics:listConfig.social-icons.helpLink': analyticsCharts,
  'Analytics:listConfig.mailing-list-integrations.helpLink': analyticsCharts,

  'NotifySubscribers:questionMarkHelpLink': subscribe,
  // "{shortlink}" is shown literally: the preview has no real short link yet.
  'NotificationPreview:link': ` - {{linkName}} ${shortLinkHost}/{shortlink}`,

  'Settings:AccountSwitcher.howToAddAccountUrl': `${helpCentre}/several-corvessas`,
  'Settings:analyticsIntegrations.facebookSettings.facebookPixelHelp': `${helpCentre}/facebook-pixel`,
  'Settings:analyticsIntegrations.googleSettings.googleAnalyticsHelp': `${helpCentre}/google-analytics`,
  'Settings:analyticsIntegrations.utmParameterSettings.utmParametersHelp': `${helpCentre}/utm-parameters`,
  'Settings:affiliateProgramSettings.helpUrl': `${helpCentre}/affiliate-programs`,
  'MyInformationScreen:learnMoreLink': `${helpCentre}/cannot-log-in`,
  'SensitiveMaterialScreen:helpUrl': sensitiveContent,
  'MailingListScreen:helpLink.email': emailSignUp,
  'MailingListScreen:helpLink.sms': `${helpCentre}/sms-sign-up`,
} as const;
