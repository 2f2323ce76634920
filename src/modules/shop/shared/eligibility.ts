/*
 * Holds the rules and the date range for judging a creator's eligibility, as functions without
 * state: the caller brings the query results and the limits.
 */
import dayjs from 'dayjs';
import { ContentModerationAction } from '@/api/generated/enumerations';
import type { GetSensitiveContentOnProfileAndLinksQuery } from '@/api/generated/types';

export const DISALLOWED_CONTENT_LABELS: readonly string[] = [
  ContentModerationAction.SensitiveContentWarning,
  ContentModerationAction.Ban,
  ContentModerationAction.Disable,
  ContentModerationAction.Quarantine,
  ContentModerationAction.Remove,
];

/**
 * The minimum itself isn't enough: with 2, the first count that passes is 3.
 */
export const hasMinimumViews = (views: number | null | undefined, minimum: number): boolean => (views ?? 0) > minimum;

/** As a range for analytics queries. */
export function lastThirtyDays() {
  // Dayjs objects are immutable, so subtracting leaves `end` at the present.
  const end = dayjs();
  return { start: end.subtract(30, 'day').toISOString(), end: end.toISOString() };
}

/** Whether moderation took one of the actions against the profile or any of its links. */
export function hasDisallowedContent(
  { getPublicProfile, getPublicLinks }: GetSensitiveContentOnProfileAndLinksQuery,
  labels: readonly string[],
): boolean {
  // A missing profile, link list or set of actions adds nothing, so an empty result gives false.
  return [getPublicProfile, ...(getPublicLinks ?? [])]
    .flatMap((moderated) => moderated?.contentModerationActions?.actions ?? [])
    .some((decision) => decision?.action && labels.includes(decision.action));
}
