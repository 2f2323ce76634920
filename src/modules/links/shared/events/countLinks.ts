import { VisualLinkPreviewLayoutOption } from '@/api/generated/enumerations';
import type { Link } from '../Link';

/** What product events tell of a page. A collection counts once, as itself. */
export const countLinks = (links: readonly Pick<Link, 'active' | 'modifiers'>[]) => ({
  activeLinkCount: links.filter(({ active }) => active).length,
  featuredLayoutCount: links.filter(
    ({ modifiers }) => modifiers?.layoutOption === VisualLinkPreviewLayoutOption.Featured,
  ).length,
});
