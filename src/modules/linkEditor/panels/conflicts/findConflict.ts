import { LinkConfig } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { isPrioritised, isRedirecting } from '@/modules/links/shared/rules/linkRules';
import { hasRedirect } from '../redirect/redirectRules';

/** A setting that has to be switched off before a tab can be used. */
export type Conflict =
  | { kind: 'otherActiveExpressLink' | 'otherPriorityLink'; otherLinkId: number }
  | { kind: 'gatedLink' | 'scheduledLink' | 'redirectBlocksSchedule' | 'redirectBlocksLock' };

type ComparedLink = Pick<LinkMember, 'id' | 'modifiers' | 'rules'>;

/** `loadedLinks` are the top-level links loaded so far: members of collections and later pages block nothing. */
export function findConflict(
  tab: LinkConfig,
  link: ComparedLink,
  loadedLinks: readonly ComparedLink[],
): Conflict | undefined {
  const { forwardingEnd, forwardingTimezone } = link.modifiers ?? {};
  if (tab === LinkConfig.expressLink) return findRedirectConflict(link, loadedLinks);
  if (tab === LinkConfig.priorityLink) return findPriorityConflict(link, loadedLinks);
  if (tab === LinkConfig.gatedLink && forwardingEnd) return { kind: 'redirectBlocksLock' };
  if (tab === LinkConfig.scheduledLink && (forwardingEnd || forwardingTimezone)) {
    return { kind: 'redirectBlocksSchedule' };
  }
  return undefined;
}

function findRedirectConflict(link: ComparedLink, loadedLinks: readonly ComparedLink[]): Conflict | undefined {
  // An existing redirect can always be changed or switched off.
  if (hasRedirect(link.modifiers)) return undefined;
  const other = loadedLinks.find((candidate) => candidate.id !== link.id && isRedirecting(candidate));
  if (other) return { kind: 'otherActiveExpressLink', otherLinkId: other.id };
  if (link.rules?.gate?.activeOrder?.length) return { kind: 'gatedLink' };
  if (link.modifiers?.scheduleStart || link.modifiers?.scheduleEnd) return { kind: 'scheduledLink' };
  return undefined;
}

function findPriorityConflict(link: ComparedLink, loadedLinks: readonly ComparedLink[]): Conflict | undefined {
  const first = loadedLinks.find(isPrioritised);
  return first && first.id !== link.id ? { kind: 'otherPriorityLink', otherLinkId: first.id } : undefined;
}
