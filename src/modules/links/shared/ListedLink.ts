import type { Link, LinkMember } from './Link';

/** A link as lists show it: from the page itself, or from inside a collection. */
export type ListedLink = LinkMember & Partial<Pick<Link, 'children'>>;
