import type { Link } from '../Link';

export type Placement = {
  /** The id of the link's collection; null for a top-level link. */
  parent: number | null;
  /** The index in that collection, or in the list. */
  position: number;
};

/** `offset` is the position of the first of `links`, if they are a later page. */
export function findPlacement(links: readonly Link[], id: number, offset = 0): Placement | undefined {
  for (const [index, link] of links.entries()) {
    if (link.id === id) return { parent: null, position: offset + index };
    const position = link.children?.findIndex((member) => member.id === id) ?? -1;
    if (position >= 0) return { parent: link.id, position };
  }
  return undefined;
}
