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

  add(link: Link): void {
    this.active.unshift(link);
    this.#number();
  }

  /** To another place among its siblings. Gives all of them. */
  move(id: number, position: number): Link[] {
    const { link, siblings } = this.#placeOf(id);
    if (position < 0 || position >= siblings.length) throw invalid({ position: 'There is no such place' });
    siblings.splice(siblings.indexOf(link), 1);
    siblings.splice(position, 0, link);
    this.#number();
    return siblings;
  }

  putInto(collectionId: number, id: number, position: number): Link {
    const collection = this.find(collectionId);
    const { link, siblings } = this.#placeOf(id);
    if (collection.type !== 'GROUP') throw invalid({ parentId: 'Only collections take links' });
    if (link.type === 'GROUP') throw invalid({ childId: 'A collection takes no collections' });
    siblings.splice(siblings.indexOf(link), 1);
    collection.children.splice(position, 0, link);
    link.status = collection.status;
    this.#number();
    return collection;
  }

  /** Gives the collection that the link has left. */
  takeOut(id: number, position: number): Link {
    const { link, siblings, collection } = this.#placeOf(id);
    if (!collection) throw invalid({ childId: 'The link is in no collection' });
    siblings.splice(siblings.indexOf(link), 1);
    this.listed(collection.status).splice(position, 0, link);
    this.#number();
    return collection;
  }

  /** To the top of the archive, or back to the top of the page. A collection takes its members along. */
  setStatus(id: number, status: string): void {
    if (status !== 'ACTIVE' && status !== 'ARCHIVED') throw forbidden('Only the service itself sets this status');
    const { link, siblings } = this.#placeOf(id);
    if (link.status === status) return;
    siblings.splice(siblings.indexOf(link), 1);
    this.listed(status).unshift(link);
    for (const moved of [link, ...link.children]) moved.status = status;
    this.#number();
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

  #number(): void {
    const number = (link: Link, position: number) => {
      link.position = position;
    };
    for (const list of [this.active, this.archived, ...this.all.map(({ children }) => children)]) list.forEach(number);
  }
}
