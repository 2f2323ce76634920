import type { GetSensitiveContentOnProfileAndLinksQuery, GetViewsInRangeQuery } from '@/api/generated/types';
import { domainOf } from '@/core/urls';
import { hasDisallowedContent, hasMinimumViews } from '../eligibility';

/** What the service says about the account. An answer that couldn't be loaded is null. */
export type EligibilityAnswers = {
  viewsInRangeData: GetViewsInRangeQuery | null;
  contentModerationData: GetSensitiveContentOnProfileAndLinksQuery | null;
  autoAffiliateLinksEnabled: boolean;
};

type Candidate = EligibilityAnswers & {
  url: string;
  inExperiment: boolean;
  /** The account needs more than these. */
  minimumViews: number;
  disallowedLabels: readonly string[];
  isLinkEligible: (url: string) => boolean;
};

/** Sent to analytics as it is: names and reasons are fixed. */
type AutoMonetizeEligibilityResult = {
  isEligible: boolean;
  reason?:
    | 'INELIGIBLE_DOMAIN'
    | 'NOT_IN_EXPERIMENT'
    | 'INSUFFICIENT_VIEWS'
    | 'SENSITIVE_CONTENT'
    | 'AUTO_MONETIZE_ENABLED';
  details: Record<string, unknown>;
  /** Whether the link earns commission without the creator being asked. */
  automaticallyCreateUrlOverride?: boolean;
};

/** Whether the creator is offered to earn on a new link. */
export function determineAutoMonetizeEligibility({
  url,
  inExperiment,
  minimumViews,
  disallowedLabels,
  viewsInRangeData,
  contentModerationData,
  isLinkEligible,
  autoAffiliateLinksEnabled,
}: Candidate): AutoMonetizeEligibilityResult {
  const domain = domainOf(url);
  const views = viewsInRangeData?.getAccountAnalytics?.overview?.totalViews ?? null;

  if (!isLinkEligible(url)) {
    return { isEligible: false, reason: 'INELIGIBLE_DOMAIN', details: { url, domain } };
  }
  if (!inExperiment) {
    return { isEligible: false, reason: 'NOT_IN_EXPERIMENT', details: { inExperiment } };
  }
  if (!hasMinimumViews(views, minimumViews)) {
    return { isEligible: false, reason: 'INSUFFICIENT_VIEWS', details: { views } };
  }
  if (!contentModerationData || hasDisallowedContent(contentModerationData, disallowedLabels)) {
    return { isEligible: false, reason: 'SENSITIVE_CONTENT', details: { contentModerationData } };
  }
  if (autoAffiliateLinksEnabled) {
    return {
      isEligible: false,
      reason: 'AUTO_MONETIZE_ENABLED',
      details: { autoAffiliateLinksEnabled },
      automaticallyCreateUrlOverride: true,
    };
  }
  return {
    isEligible: true,
    details: { url, domain, views, inExperiment },
    automaticallyCreateUrlOverride: false,
  };
}
