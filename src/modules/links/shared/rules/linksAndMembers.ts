export type WithMembers<Member> = Member & { children?: readonly Member[] | null };

/** A list with the members of its collections, each right after its collection. */
export const linksAndMembers = <Member>(links: readonly WithMembers<Member>[]): Member[] =>
  links.flatMap((link) => [link, ...(link.children ?? [])]);
