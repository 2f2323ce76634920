import type { GetLinksQuery, LinkFragmentFragment, LinkFragmentPartialFragment } from '@/api/generated/types';

/** A top-level link. A collection has its members in `children`. */
export type Link = LinkFragmentFragment;

/** A link inside a collection. Collections don't nest, so it has no `children`. */
export type LinkMember = LinkFragmentPartialFragment;

/** The single cached list: the active links or the archive, whichever was loaded last. */
export type LinkList = NonNullable<GetLinksQuery['getLinks']>;
