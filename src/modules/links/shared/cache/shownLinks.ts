import { isValueOf } from '@/api/enumeration';
import { LinkStatus } from '@/api/generated/enumerations';
import { LinkType } from '../constants';
import type { Link, LinkMember } from '../Link';
import { LinkUtils } from '../LinkUtils';

const archived: readonly LinkStatus[] = [LinkStatus.Archived, LinkStatus.PermanentlyArchived];

/** Whether links of these two statuses are in the same list: the page or the archive. */
export const isSameList = (status: LinkStatus, other: LinkStatus | undefined): boolean =>
  other !== undefined && archived.includes(status) === archived.includes(other);

/**
 * What a list shows of the cached one, which may just hold the other list's links. Kinds that the app doesn't know
 * have no row but keep their place.
 */
export function shownLinks(links: readonly Link[], status: LinkStatus): Link[] {
  return placedLinks(links).filter((link) => isSameList(link.status, status) && isValueOf(LinkType, link.type));
}

/**
 * The links with their true positions: moving one changes those of many others, whose records nobody touches.
 * A link that moved while the list was loaded can come twice, and counts once.
 */
export const placedLinks = (links: readonly Link[]): Link[] =>
  placed(LinkUtils.dedupeLinks(links)).map((link) =>
    link.children?.some(isMisplaced) ? { ...link, children: placed(link.children) } : link,
  );

const isMisplaced = ({ position }: LinkMember, place: number) => position !== place;

const placed = <Item extends LinkMember>(links: readonly Item[]): Item[] =>
  links.map((link, position) => (isMisplaced(link, position) ? { ...link, position } : link));
