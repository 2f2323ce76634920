import { VisualLinkPreviewLayoutOption } from '@/api/generated/enumerations';
import type { Link } from '../Link';

/** Link counts for analytics events. A collection counts as one link, whatever its members. */
export const countLinks = (links: readonly Pick<Link, 'active' | 'modifiers'>[]) => ({
  activeLinkCount: links.filter(({ active }) => active).length,
  featuredLayoutCount: links.filter(
    ({ modifiers }) => modifiers?.layoutOption === VisualLinkPreviewLayoutOption.Featured,
  ).length,
});
