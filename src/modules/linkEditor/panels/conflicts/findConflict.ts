import { LinkConfig } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { isPrioritised, isRedirecting } from '@/modules/links/shared/rules/linkRules';
import { hasRedirect } from '../redirect/redirectRules';

/** A setting that has to be switched off before a tab can be used. */
export type Conflict =
  | { kind: 'otherActiveExpressLink' | 'otherPriorityLink'; otherLinkIds: readonly number[] }
  | { kind: 'gatedLink' | 'scheduledLink' | 'redirectBlocksSchedule' | 'redirectBlocksLock' };

type ComparedLink = Pick<LinkMember, 'id' | 'modifiers' | 'rules'>;

/** The setting of these tabs can be on for one link of the page. */
export const isExclusive = (tab: LinkConfig): boolean =>
  tab === LinkConfig.expressLink || tab === LinkConfig.priorityLink;

/** Whether the link already has an exclusive tab's setting, so that changing it adds no conflict. */
export const hasExclusiveSetting = (tab: LinkConfig, link: ComparedLink): boolean =>
  tab === LinkConfig.expressLink ? hasRedirect(link.modifiers) : isPrioritised(link);

/** `topLevelLinks` are the page's, without the members of collections, which block nothing. */
export function findConflict(
  tab: LinkConfig,
  link: ComparedLink,
  topLevelLinks: readonly ComparedLink[],
): Conflict | undefined {
  const { forwardingEnd, forwardingTimezone } = link.modifiers ?? {};
  if (tab === LinkConfig.expressLink) return findRedirectConflict(link, topLevelLinks);
  if (tab === LinkConfig.priorityLink) return findPriorityConflict(link, topLevelLinks);
  if (tab === LinkConfig.gatedLink && forwardingEnd) return { kind: 'redirectBlocksLock' };
  if (tab === LinkConfig.scheduledLink && (forwardingEnd || forwardingTimezone)) {
    return { kind: 'redirectBlocksSchedule' };
  }
  return undefined;
}

function findRedirectConflict(link: ComparedLink, topLevelLinks: readonly ComparedLink[]): Conflict | undefined {
  // An existing redirect can always be changed or switched off.
  if (hasRedirect(link.modifiers)) return undefined;
  const otherLinkIds = idsOfOthers(link, topLevelLinks, (other) => isRedirecting(other));
  if (otherLinkIds.length > 0) return { kind: 'otherActiveExpressLink', otherLinkIds };
  if (link.rules?.gate?.activeOrder?.length) return { kind: 'gatedLink' };
  if (link.modifiers?.scheduleStart || link.modifiers?.scheduleEnd) return { kind: 'scheduledLink' };
  return undefined;
}

/** Of several links with a priority, the first counts. */
function findPriorityConflict(link: ComparedLink, topLevelLinks: readonly ComparedLink[]): Conflict | undefined {
  const first = topLevelLinks.find(isPrioritised);
  if (!first || first.id === link.id) return undefined;
  return { kind: 'otherPriorityLink', otherLinkIds: idsOfOthers(link, topLevelLinks, isPrioritised) };
}

const idsOfOthers = (
  link: ComparedLink,
  topLevelLinks: readonly ComparedLink[],
  hasSetting: (other: ComparedLink) => boolean,
): number[] => topLevelLinks.filter((other) => other.id !== link.id && hasSetting(other)).map(({ id }) => id);
