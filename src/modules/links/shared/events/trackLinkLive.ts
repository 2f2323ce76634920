import { EventTracking } from '@/eventTracking/EventTracking';
import type { LinkMember } from '../Link';
import { isValid } from '../rules/linkRules';

const isLive = (link: LinkMember): boolean => link.active && isValid(link);

/** Tracks an event if the link went live or stopped being live. Returns whether it did. */
export function trackLinkLive(before: LinkMember, after: LinkMember): boolean {
  if (isLive(before) === isLive(after)) return false;
  EventTracking.trackEvent('AdminLinkAppLive', {
    linkId: after.id,
    linkAppType: after.type,
    isActive: after.active,
    isValid: isValid(after),
    isLive: isLive(after),
  });
  return true;
}
