/*
 * Turns a catalogue item's type and id into the input that addNewLink takes, with the same meta
 * for each link. The provider name comes from the map, or else is derived from the id.
 */
import type { LinkType } from '@/modules/links/shared/constants';
import { kebabToTitleCase } from '@/modules/links/shared/kinds/kebabToTitleCase';
import type { AddNewLink } from './useAddLinkAndClose';

/**
 * Holds names whose capitals can't be worked out from the id, such as the inner T of "YouTube".
 */
const providerNames = new Map([
  ['youtube', 'YouTube'],
  ['tiktok', 'TikTok'],
  ['go-fund-me', 'GoFundMe'],
]);

const meta = { source: 'mobile', channel: 'mobile_app' };

/** Adds an item of the catalogue, from a tile or a search result. */
export function useAddNewLink(addNewLink: AddNewLink) {
  function addNewLinkForUser(linkType: LinkType | undefined, linkTypeId: string, source: string, position: number) {
    // Groups carry no link type, and toItem also leaves it undefined when the service sends null.
    if (!linkType) return;
    const provider = providerNames.get(linkTypeId) ?? kebabToTitleCase(linkTypeId);
    addNewLink(linkType, { linkTypeId, meta, provider }, source, position);
  }
  return { addNewLinkForUser };
}
