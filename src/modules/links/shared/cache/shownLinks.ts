import { isValueOf } from '@/api/enumeration';
import { LinkStatus } from '@/api/generated/enumerations';
import { LinkType } from '../constants';
import type { Link, LinkMember } from '../Link';
import { dedupeLinks } from '../rules/dedupeLinks';

const archived: readonly LinkStatus[] = [LinkStatus.Archived, LinkStatus.PermanentlyArchived];

/** Whether two statuses belong to the same list: the active links or the archive. */
export const isSameList = (status: LinkStatus, other: LinkStatus | undefined): boolean =>
  other !== undefined && archived.includes(status) === archived.includes(other);

/**
 * The links to render for `status`: none if the cache holds the other list. Links of unknown types get no row, but
 * still count for the positions of the others.
 */
export function shownLinks(links: readonly Link[], status: LinkStatus): Link[] {
  return withCurrentPositions(links).filter(
    (link) => isSameList(link.status, status) && isValueOf(LinkType, link.type),
  );
}

/**
 * Sets each link's `position` to its index, because a move doesn't update the records of the links that it shifts. Also
 * drops duplicates: a link that moved between two page loads can be in both pages.
 */
export const withCurrentPositions = (links: readonly Link[]): Link[] =>
  reindex(dedupeLinks(links)).map((link) =>
    link.children?.some(isMisplaced) ? { ...link, children: reindex(link.children) } : link,
  );

const isMisplaced = ({ position }: LinkMember, index: number) => position !== index;

const reindex = <Item extends LinkMember>(links: readonly Item[]): Item[] =>
  links.map((link, position) => (isMisplaced(link, position) ? { ...link, position } : link));
