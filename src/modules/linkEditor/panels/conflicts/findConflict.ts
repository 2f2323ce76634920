import { LinkConfig } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { isPrioritised, isRedirecting, otherRedirects } from '@/modules/links/shared/rules/linkRules';
import type { WithMembers } from '@/modules/links/shared/rules/linksAndMembers';

/** A setting that has to be switched off before a tab can be used. */
export type Conflict =
  | { kind: 'otherActiveExpressLink' | 'otherPriorityLink'; otherLinkIds: readonly number[] }
  | { kind: 'gatedLink' | 'scheduledLink' | 'redirectBlocksSchedule' | 'redirectBlocksLock' };

type ComparedLink = WithMembers<Pick<LinkMember, 'id' | 'modifiers' | 'rules'>>;

/** The setting of these tabs can be on for one link of the page. */
export const isExclusive = (tab: LinkConfig): boolean =>
  tab === LinkConfig.expressLink || tab === LinkConfig.priorityLink;

/** Whether an exclusive tab's setting is in force for the link, so that changing it adds no conflict. */
export const hasExclusiveSetting = (tab: LinkConfig, link: ComparedLink): boolean =>
  tab === LinkConfig.expressLink ? isRedirecting(link) : isPrioritised(link);

export function findConflict(
  tab: LinkConfig,
  link: ComparedLink,
  links: readonly ComparedLink[],
): Conflict | undefined {
  const { forwardingEnd, forwardingTimezone } = link.modifiers ?? {};
  if (tab === LinkConfig.expressLink) return findRedirectConflict(link, links);
  if (tab === LinkConfig.priorityLink) return findPriorityConflict(link, links);
  if (tab === LinkConfig.gatedLink && forwardingEnd) return { kind: 'redirectBlocksLock' };
  if (tab === LinkConfig.scheduledLink && (forwardingEnd || forwardingTimezone)) {
    return { kind: 'redirectBlocksSchedule' };
  }
  return undefined;
}

function findRedirectConflict(link: ComparedLink, links: readonly ComparedLink[]): Conflict | undefined {
  // A running redirect can always be changed or switched off. A new end could start an expired one again.
  if (isRedirecting(link)) return undefined;
  const otherLinkIds = otherRedirects(link, links).map(({ id }) => id);
  if (otherLinkIds.length > 0) return { kind: 'otherActiveExpressLink', otherLinkIds };
  if (link.rules?.gate?.activeOrder?.length) return { kind: 'gatedLink' };
  if (link.modifiers?.scheduleStart || link.modifiers?.scheduleEnd) return { kind: 'scheduledLink' };
  return undefined;
}

/** Of several links with a priority, the first counts. The members of collections block nothing. */
function findPriorityConflict(link: ComparedLink, links: readonly ComparedLink[]): Conflict | undefined {
  const ids = links.filter(isPrioritised).map(({ id }) => id);
  if (ids.length === 0 || ids[0] === link.id) return undefined;
  return { kind: 'otherPriorityLink', otherLinkIds: ids.filter((id) => id !== link.id) };
}
