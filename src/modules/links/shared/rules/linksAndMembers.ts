import type { Link, LinkMember } from '../Link';

/** A list with the members of its collections, each right after its collection. */
export const linksAndMembers = (links: readonly Link[]): LinkMember[] =>
  links.flatMap((link) => [link, ...(link.children ?? [])]);
