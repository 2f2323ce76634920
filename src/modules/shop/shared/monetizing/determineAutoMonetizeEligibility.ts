import type { GetSensitiveContentOnProfileAndLinksQuery, GetViewsInRangeQuery } from '@/api/generated/types';
import { DISALLOWED_CONTENT_LABELS, hasDisallowedContent, hasMinimumViews } from '../eligibility';
import type { NewLink } from './NewLink';

/** What decides on an offer. An answer that couldn't be loaded is null. */
export type EligibilityAnswers = {
  viewsInRangeData: GetViewsInRangeQuery | null;
  contentModerationData: GetSensitiveContentOnProfileAndLinksQuery | null;
  autoAffiliateLinksEnabled: boolean;
};

/** Sent to analytics as it is: names and reasons are fixed. */
export type AutoMonetizeEligibilityResult = {
  isEligible: boolean;
  reason?: 'INSUFFICIENT_VIEWS' | 'SENSITIVE_CONTENT' | 'AUTO_MONETIZE_ENABLED';
  details: Record<string, unknown>;
  /** Whether the link earns commission without the creator being asked. */
  automaticallyCreateUrlOverride?: boolean;
};

const MINIMUM_VIEWS = 10;

/** Whether the creator is offered to earn on a new link. */
export function determineAutoMonetizeEligibility(
  { url, domain }: NewLink,
  { viewsInRangeData, contentModerationData, autoAffiliateLinksEnabled }: EligibilityAnswers,
): AutoMonetizeEligibilityResult {
  const views = viewsInRangeData?.getAccountAnalytics?.overview?.totalViews ?? null;
  if (!hasMinimumViews(views, MINIMUM_VIEWS)) {
    return { isEligible: false, reason: 'INSUFFICIENT_VIEWS', details: { views } };
  }
  if (!contentModerationData || hasDisallowedContent(contentModerationData, DISALLOWED_CONTENT_LABELS)) {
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
  // Every account takes part in the experiment.
  const details = { url, domain, views, inExperiment: true };
  return { isEligible: true, details, automaticallyCreateUrlOverride: false };
}
