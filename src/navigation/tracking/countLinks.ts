/*
 * Counts active and featured links straight from the Apollo cache, without a request.
 */
import { VisualLinkPreviewLayoutOption } from '../../api/generated/enumerations';
import { GetLinksDocument } from '../../api/generated/operations';
import { ApolloClientInstance } from '../../services/graphql/ApolloClient';

/** Of the links that are loaded; a collection counts once, as itself. */
export function countLinks(): { activeLinkCount: number; featuredLayoutCount: number } {
  // `readQuery` gives null when the cache can't answer the whole query, so both counts are then 0.
  // The counts are independent: an inactive link can still be counted as featured.
  const links = ApolloClientInstance.readQuery({ query: GetLinksDocument })?.getLinks?.items ?? [];
  return {
    activeLinkCount: links.filter((link) => link.active).length,
    featuredLayoutCount: links.filter(
      ({ modifiers }) => modifiers?.layoutOption === VisualLinkPreviewLayoutOption.Featured,
    ).length,
  };
}
