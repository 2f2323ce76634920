import { EventTracking } from '@/eventTracking/EventTracking';
import type { LinkMember } from '../Link';
import { isValid } from '../rules/linkRules';

const isLive = (link: LinkMember): boolean => link.active && isValid(link);

/** Tells that a link has gone live, or is no longer, and whether there was anything to tell. */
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
