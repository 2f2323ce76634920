import { forbidden, invalid, notFound } from '../../base/refusal.ts';
import type { Link } from './link.ts';

type LinkLocation = { link: Link; siblings: Link[]; collection?: Link };

/** The links of one account. Both lists hold top-level links in display order; members are in `children`. */
export class LinkBook {
  readonly active: Link[];
  readonly archived: Link[];
  readonly deleted: Link[];
  readonly seededCount: number;

  constructor(links: Link[]) {
    this.seededCount = links.flatMap((link) => [link, ...link.children]).length;
    this.active = links.filter(({ status }) => status === 'ACTIVE');
    this.archived = links.filter(({ status }) => status === 'ARCHIVED');
    this.deleted = links.filter(({ status }) => status === 'DELETED');
    this.#renumber();
  }

  /** Every link of the page and the archive, members of collections included. */
  get all(): Link[] {
    return [...this.active, ...this.archived].flatMap((link) => [link, ...link.children]);
  }

  find(id: number): Link {
    return this.#locate(id).link;
  }

  listed(status: string): Link[] {
    if (status === 'ACTIVE') return this.active;
    return status === 'ARCHIVED' ? this.archived : [];
  }

  add(...links: Link[]): void {
    this.active.unshift(...links);
    this.#renumber();
  }

  /** Reorders a top-level link. Returns the reordered list. */
  move(id: number, position: number): Link[] {
    const location = this.#locate(id);
    if (location.collection) throw invalid({ id: 'The link is in a collection' });
    this.#moveTo(location, location.siblings, position);
    return location.siblings;
  }

  /** Reorders a link within its collection. */
  moveMember(id: number, position: number): Link {
    const location = this.#locateMember(id);
    this.#moveTo(location, location.siblings, position);
    return location.link;
  }

  /** Moves a link into a collection. Returns the collection. */
  putInto(collectionId: number, id: number, position: number): Link {
    const collection = this.find(collectionId);
    const location = this.#locate(id);
    if (collection.type !== 'GROUP') throw invalid({ parentId: 'Only collections take links' });
    if (location.link.type === 'GROUP') throw invalid({ childId: 'A collection takes no collections' });
    this.#moveTo(location, collection.children, position);
    location.link.status = collection.status;
    return collection;
  }

  /** Moves a link out of its collection to the top level. Returns the collection. */
  takeOut(id: number, position: number): Link {
    const location = this.#locateMember(id);
    this.#moveTo(location, this.listed(location.collection.status), position);
    return location.collection;
  }

  /** Moves a link to the top of the archive or of the page. A collection's members get the same status. */
  setStatus(id: number, status: string): void {
    if (status !== 'ACTIVE' && status !== 'ARCHIVED') throw forbidden('Only the service itself sets this status');
    const location = this.#locate(id);
    if (location.link.status === status) return;
    this.#moveTo(location, this.listed(status), 0);
    for (const moved of [location.link, ...location.link.children]) moved.status = status;
  }

  /** The members of a deleted collection are archived, or take its place. */
  remove(id: number, archivesMembers: boolean): void {
    const { link, siblings } = this.#locate(id);
    const members = link.children.splice(0);
    siblings.splice(siblings.indexOf(link), 1, ...(archivesMembers ? [] : members));
    this.deleted.push(link);
    if (archivesMembers) {
      this.archived.unshift(...members);
      for (const member of members) member.status = 'ARCHIVED';
    }
    this.#renumber();
  }

  #locate(id: number): LinkLocation {
    for (const siblings of [this.active, this.archived]) {
      for (const link of siblings) {
        if (link.id === id) return { link, siblings };
        const member = link.children.find((child) => child.id === id);
        if (member) return { link: member, siblings: link.children, collection: link };
      }
    }
    throw notFound('Link');
  }

  #locateMember(id: number): Required<LinkLocation> {
    const { collection, ...location } = this.#locate(id);
    if (!collection) throw invalid({ childId: 'The link is in no collection' });
    return { ...location, collection };
  }

  /** `position` is the link's index after the move. */
  #moveTo({ link, siblings }: LinkLocation, list: Link[], position: number): void {
    const last = list === siblings ? list.length - 1 : list.length;
    if (position < 0 || position > last) throw invalid({ position: 'There is no such place' });
    siblings.splice(siblings.indexOf(link), 1);
    list.splice(position, 0, link);
    this.#renumber();
  }

  #renumber(): void {
    const number = (link: Link, position: number) => {
      link.position = position;
    };
    for (const list of [this.active, this.archived, ...this.all.map(({ children }) => children)]) list.forEach(number);
  }
}
