import type { GetLinksQuery, LinkFragmentFragment, LinkFragmentPartialFragment } from '@/api/generated/types';

/** A link of the page. A collection holds its members as `children`. */
export type Link = LinkFragmentFragment;

/** A link inside a collection. It can't hold any itself. */
export type LinkMember = LinkFragmentPartialFragment;

/** The one cached list: what was loaded last, be it the page or the archive. */
export type LinkList = NonNullable<GetLinksQuery['getLinks']>;
