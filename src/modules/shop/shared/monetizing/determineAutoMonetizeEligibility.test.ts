import { ContentModerationAction } from '@/api/generated/enumerations';
import type { GetSensitiveContentOnProfileAndLinksQuery, GetViewsInRangeQuery } from '@/api/generated/types';
import { determineAutoMonetizeEligibility } from './determineAutoMonetizeEligibility';

const link = { linkId: 7, url: 'https://www.mugs.example/blue', domain: 'mugs.example' };

const views = (totalViews: number): GetViewsInRangeQuery => ({
  getAccountAnalytics: {
    __typename: 'AccountAnalytics',
    overview: { __typename: 'ActivityAnalytics', totalViews },
  },
});

const moderated = (action: ContentModerationAction): GetSensitiveContentOnProfileAndLinksQuery => ({
  getPublicProfile: {
    __typename: 'PublicProfile',
    contentModerationActions: {
      __typename: 'ContentModerationActions',
      actions: [{ __typename: 'ContentModerationDecision', action, rules: [] }],
    },
  },
  getPublicLinks: [],
});
const clean = moderated(ContentModerationAction.Safe);
const flagged = moderated(ContentModerationAction.SensitiveContentWarning);

const offered = { url: link.url, domain: link.domain, views: 11, inExperiment: true };

test.each([
  [null, clean, false, { reason: 'INSUFFICIENT_VIEWS', details: { views: null } }],
  [10, clean, true, { reason: 'INSUFFICIENT_VIEWS', details: { views: 10 } }],
  [11, null, true, { reason: 'SENSITIVE_CONTENT', details: { contentModerationData: null } }],
  [11, flagged, true, { reason: 'SENSITIVE_CONTENT', details: { contentModerationData: flagged } }],
  [
    11,
    clean,
    true,
    {
      reason: 'AUTO_MONETIZE_ENABLED',
      details: { autoAffiliateLinksEnabled: true },
      automaticallyCreateUrlOverride: true,
    },
  ],
  [11, clean, false, { isEligible: true, details: offered, automaticallyCreateUrlOverride: false }],
])('%s views, moderation %j, automatic links %s', (count, contentModerationData, autoAffiliateLinksEnabled, result) =>
  expect(
    determineAutoMonetizeEligibility(link, {
      viewsInRangeData: count === null ? null : views(count),
      contentModerationData,
      autoAffiliateLinksEnabled,
    }),
  ).toEqual({ isEligible: false, ...result }),
);
