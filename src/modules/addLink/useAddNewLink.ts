import type { LinkType } from '@/modules/links/shared/constants';
import { LinkUtils } from '@/modules/links/shared/LinkUtils';
import type { AddNewLink } from './useAddLinkAndClose';

const meta = { source: 'mobile', channel: 'mobile_app' };

/** Adds an item of the catalogue, from a tile or a search result. */
export function useAddNewLink(addNewLink: AddNewLink) {
  function addNewLinkForUser(linkType: LinkType | undefined, linkTypeId: string, source: string, position: number) {
    if (!linkType) return;
    const provider = LinkUtils.getProviderFromLinkTypeId(linkTypeId);
    addNewLink(linkType, { linkTypeId, meta, provider }, source, position);
  }
  return { addNewLinkForUser };
}
