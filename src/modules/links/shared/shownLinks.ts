import { isValueOf } from '../../../api/enumeration';
import { LinkStatus } from '../../../api/generated/enumerations';
import { LinkType } from './constants';
import type { Link, LinkMember } from './Link';
import { LinkUtils } from './LinkUtils';

const archived: readonly LinkStatus[] = [LinkStatus.Archived, LinkStatus.PermanentlyArchived];

/**
 * What a list shows of the cached one, which may just hold the other list's links. Kinds that the app doesn't know
 * have no row but keep their place; a link that moved while the list was loaded can come twice.
 */
export function shownLinks(links: readonly Link[], status: LinkStatus): Link[] {
  const isOfList = (link: Link) => archived.includes(link.status) === archived.includes(status);
  return placed(LinkUtils.dedupeLinks(links))
    .filter((link) => isOfList(link) && isValueOf(LinkType, link.type))
    .map((link) => (link.children?.some(isMisplaced) ? { ...link, children: placed(link.children) } : link));
}

const isMisplaced = ({ position }: LinkMember, place: number) => position !== place;

/** Moving a link changes the places of many others, whose records nobody touches. */
const placed = <Item extends LinkMember>(links: readonly Item[]): Item[] =>
  links.map((link, position) => (isMisplaced(link, position) ? { ...link, position } : link));
