/**
 * Maps text keys, in the same "Section:path" form as the other texts, to the pages that help links
 * and buttons open. The values are built in steps when the module loads: the site root, then the
 * help root, then the pages that more than one key shares, and last the exported map. A page that
 * a single key uses is written out in the map itself. A few entries leave the help root: terms,
 * privacy and the commerce settings hang directly off the site root, and two point to other sites.
 * One entry, `NotificationPreview:link`, is a line of text with a placeholder rather than an
 * address to open.
 */
const site = 'https://corvessa.com';
/**
 * Has no slash at the end because each page adds its own: `${help}/subscribe` ends in
 * "/help/subscribe". With a slash here, every help page would get a double one.
 */
const help = `${site}/help`;

/**
 * The help link of every `listConfig` entry except subscribers, and of four of the `noData`
 * entries, so a change here moves all of them at once.
 */
const analyticsCharts = `${help}/analytics-charts`;
/**
 * Used by both the Analytics texts and the MailingListScreen, so a new path must suit both.
 */
const emailSignUp = `${help}/email-sign-up`;
/**
 * Shared by the gate's sensitive content option and the SensitiveMaterialScreen.
 */
const sensitiveContent = `${help}/sensitive-content`;
/**
 * Where Analytics sends people when there is no activity or no per-link data yet.
 */
const shareProfile = `${help}/share-your-corvessa`;
/**
 * Serves four sections: the subscribe settings help, both subscriber entries in Analytics, and the
 * question mark in NotifySubscribers.
 */
const subscribe = `${help}/subscribe`;
/**
 * Must stay free of a "#" part: the commerce entry uses it as it is, while the social icons entry
 * appends "#social-icons" to jump within the page.
 */
const understandAnalytics = `${help}/understand-analytics`;

/** Where the app sends people to read on: the same pages in every language. An empty address has no page. */
export const addresses = {
  'URL:termsAndConditionsHelp': `${site}/terms`,
  'URL:privacyPolicyHelp': `${site}/privacy`,
  'URL:supportBannerHelp': `${help}/support-banner`,
  'URL:seoHelp': `${help}/custom-meta`,
  'URL:scheduleLinkHelp': `${help}/schedule-links`,
  'URL:amazonAffiliateHelp': `${help}/amazon-influencer`,
  'URL:socialIconHelp': `${help}/social-icons`,
  'URL:subscribeSettingsHelp': subscribe,

  'LinkEditor:tooltip.AMAZON_PRODUCT.supportLink': 'https://affiliate-program.amazon.com/influencers',
  'LinkEditor:tooltip.RSS_FEED.supportLink': `${help}/rss-feed-link`,
  'ConfigPanel:GATED_LINK.gateHelpLink.none': '',
  'ConfigPanel:GATED_LINK.gateHelpLink.passcode': `${help}/code-lock`,
  'ConfigPanel:GATED_LINK.gateHelpLink.age': `${help}/age-lock`,
  'ConfigPanel:GATED_LINK.gateHelpLink.sensitiveContent': sensitiveContent,
  'ConfigPanel:REQUEST.helpLink': `${help}/request-link`,
  'ConfigPanel:COMMERCE_PAY_LINK.helpLink': `${help}/support-me-link`,
  'ConfigPanel:RSS_FEED.importantInfo.linkUrl': 'https://www.rssboard.org/rss-specification',
  'ConfigPanel:MUSIC_LINK.questionMark.url': `${help}/music-link`,
  'ConfigPanel:FORM_LINK.helpLink': `${help}/form-link`,
  'paymentConfig:addPaymentUrl': `${site}/admin/settings/commerce-integrations`,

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
  // "{shortlink}" is shown as it stands: the preview has no real short link yet.
  'NotificationPreview:link': ' - {{linkName}} go.corvessa.com/{shortlink}',

  'Settings:AccountSwitcher.howToAddAccountUrl': `${help}/several-corvessas`,
  'Settings:analyticsIntegrations.facebookSettings.facebookPixelHelp': `${help}/facebook-pixel`,
  'Settings:analyticsIntegrations.googleSettings.googleAnalyticsHelp': `${help}/google-analytics`,
  'Settings:analyticsIntegrations.utmParameterSettings.utmParametersHelp': `${help}/utm-parameters`,
  'Settings:affiliateProgramSettings.helpUrl': `${help}/affiliate-programs`,
  'MyInformationScreen:learnMoreLink': `${help}/cannot-log-in`,
  'SensitiveMaterialScreen:helpUrl': sensitiveContent,
  'MailingListScreen:helpLink.email': emailSignUp,
  'MailingListScreen:helpLink.sms': `${help}/sms-sign-up`,
} as const;
