import type { Link, LinkMember } from './Link';

/** The item of a list row: a top-level link or a collection's member. */
export type ListedLink = LinkMember & Partial<Pick<Link, 'children'>>;
