import { forbidden, invalid, notFound } from '../../base/refusal.ts';
import type { Link } from './link.ts';

type Place = { link: Link; siblings: Link[]; collection?: Link };

/** The links of one account. Both lists are in the order of the page; collections hold their members themselves. */
export class LinkBook {
  readonly active: Link[];
  readonly archived: Link[];

  constructor(links: Link[]) {
    this.active = links.filter(({ status }) => status === 'ACTIVE');
    this.archived = links.filter(({ status }) => status === 'ARCHIVED');
    this.#number();
  }

  /** Every link, members of collections included. */
  get all(): Link[] {
    return [...this.active, ...this.archived].flatMap((link) => [link, ...link.children]);
  }

  find(id: number): Link {
    return this.#placeOf(id).link;
  }

  listed(status: string): Link[] {
    if (status === 'ACTIVE') return this.active;
    return status === 'ARCHIVED' ? this.archived : [];
  }

  add(...links: Link[]): void {
    this.active.unshift(...links);
    this.#number();
  }

  /** To another place among the top-level links. Gives all of them. */
  move(id: number, position: number): Link[] {
    const place = this.#placeOf(id);
    if (place.collection) throw invalid({ id: 'The link is in a collection' });
    this.#carry(place, place.siblings, position);
    return place.siblings;
  }

  /** To another place in its collection. */
  moveMember(id: number, position: number): Link {
    const place = this.#placeOfMember(id);
    this.#carry(place, place.siblings, position);
    return place.link;
  }

  /** Gives the collection. */
  putInto(collectionId: number, id: number, position: number): Link {
    const collection = this.find(collectionId);
    const place = this.#placeOf(id);
    if (collection.type !== 'GROUP') throw invalid({ parentId: 'Only collections take links' });
    if (place.link.type === 'GROUP') throw invalid({ childId: 'A collection takes no collections' });
    this.#carry(place, collection.children, position);
    place.link.status = collection.status;
    return collection;
  }

  /** Gives the collection that the link has left. */
  takeOut(id: number, position: number): Link {
    const place = this.#placeOfMember(id);
    this.#carry(place, this.listed(place.collection.status), position);
    return place.collection;
  }

  /** To the top of the archive, or back to the top of the page. A collection takes its members along. */
  setStatus(id: number, status: string): void {
    if (status !== 'ACTIVE' && status !== 'ARCHIVED') throw forbidden('Only the service itself sets this status');
    const place = this.#placeOf(id);
    if (place.link.status === status) return;
    this.#carry(place, this.listed(status), 0);
    for (const moved of [place.link, ...place.link.children]) moved.status = status;
  }

  /** The members of a deleted collection are archived, or take its place. */
  remove(id: number, archivesMembers: boolean): void {
    const { link, siblings } = this.#placeOf(id);
    const members = link.children.splice(0);
    siblings.splice(siblings.indexOf(link), 1, ...(archivesMembers ? [] : members));
    if (archivesMembers) {
      this.archived.unshift(...members);
      for (const member of members) member.status = 'ARCHIVED';
    }
    this.#number();
  }

  #placeOf(id: number): Place {
    for (const siblings of [this.active, this.archived]) {
      for (const link of siblings) {
        if (link.id === id) return { link, siblings };
        const member = link.children.find((child) => child.id === id);
        if (member) return { link: member, siblings: link.children, collection: link };
      }
    }
    throw notFound('Link');
  }

  #placeOfMember(id: number): Required<Place> {
    const { collection, ...place } = this.#placeOf(id);
    if (!collection) throw invalid({ childId: 'The link is in no collection' });
    return { ...place, collection };
  }

  /** `position` is where the link stands afterwards. */
  #carry({ link, siblings }: Place, list: Link[], position: number): void {
    const last = list === siblings ? list.length - 1 : list.length;
    if (position < 0 || position > last) throw invalid({ position: 'There is no such place' });
    siblings.splice(siblings.indexOf(link), 1);
    list.splice(position, 0, link);
    this.#number();
  }

  #number(): void {
    const number = (link: Link, position: number) => {
      link.position = position;
    };
    for (const list of [this.active, this.archived, ...this.all.map(({ children }) => children)]) list.forEach(number);
  }
}
