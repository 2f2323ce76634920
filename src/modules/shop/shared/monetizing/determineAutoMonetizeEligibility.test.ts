/*
 * Checks the eligibility rules as a pure function, without a service or a screen. One candidate
 * passes everything, and each refusal changes just what it is about, so the reason that comes back
 * can have no other cause. The details are compared too, because they are sent to analytics.
 */
import { ContentModerationAction } from '@/api/generated/enumerations';
import type { GetSensitiveContentOnProfileAndLinksQuery, GetViewsInRangeQuery } from '@/api/generated/types';
import { determineAutoMonetizeEligibility } from './determineAutoMonetizeEligibility';

const url = 'https://www.mugs.example/blue';
const domain = 'mugs.example';

/**
 * The smallest answer that carries a total of views.
 */
const views = (totalViews: number): GetViewsInRangeQuery => ({
  getAccountAnalytics: {
    __typename: 'AccountAnalytics',
    overview: { __typename: 'ActivityAnalytics', totalViews },
  },
});

/**
 * One decision on the profile and none on links, so the action alone decides.
 */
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

/**
 * Has 11 views, one more than the minimum of 10, which itself isn't enough: a row below expects 10
 * to be refused.
 */
const candidate = {
  url,
  inExperiment: true,
  minimumViews: 10,
  disallowedLabels: [ContentModerationAction.SensitiveContentWarning],
  viewsInRangeData: views(11),
  contentModerationData: clean,
  isLinkEligible: () => true,
  autoAffiliateLinksEnabled: false,
};

test('a link that qualifies is offered', () =>
  expect(determineAutoMonetizeEligibility(candidate)).toEqual({
    isEligible: true,
    details: { url, domain, views: 11, inExperiment: true },
    automaticallyCreateUrlOverride: false,
  }));

/**
 * Makes the first check fail, whatever the URL is.
 */
const elsewhere = { isLinkEligible: () => false };

// What is changed, the expected reason and the expected details, in the order in which the
// function checks them. A URL without a proper host, such as `mugs`, is reported with a null
// domain. An answer that couldn't be loaded counts as a refusal.
test.each([
  [elsewhere, 'INELIGIBLE_DOMAIN', { url, domain }],
  [{ ...elsewhere, url: 'mugs' }, 'INELIGIBLE_DOMAIN', { url: 'mugs', domain: null }],
  [{ inExperiment: false }, 'NOT_IN_EXPERIMENT', { inExperiment: false }],
  [{ viewsInRangeData: null }, 'INSUFFICIENT_VIEWS', { views: null }],
  [{ viewsInRangeData: views(10) }, 'INSUFFICIENT_VIEWS', { views: 10 }],
  [{ contentModerationData: null }, 'SENSITIVE_CONTENT', { contentModerationData: null }],
  [{ contentModerationData: flagged }, 'SENSITIVE_CONTENT', { contentModerationData: flagged }],
])('%j: %s', (change, reason, details) => {
  // Automatic links must not make up for it.
  const result = determineAutoMonetizeEligibility({ ...candidate, autoAffiliateLinksEnabled: true, ...change });
  // Also proves that no link is monetized automatically: a true `automaticallyCreateUrlOverride`
  // would be an extra property and fail the comparison.
  expect(result).toEqual({ isEligible: false, reason, details });
});

test('with automatic affiliate links, it earns without an offer', () =>
  expect(determineAutoMonetizeEligibility({ ...candidate, autoAffiliateLinksEnabled: true })).toEqual({
    isEligible: false,
    reason: 'AUTO_MONETIZE_ENABLED',
    details: { autoAffiliateLinksEnabled: true },
    automaticallyCreateUrlOverride: true,
  }));
