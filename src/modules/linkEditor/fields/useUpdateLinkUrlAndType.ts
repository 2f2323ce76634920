import { withLoadingOverlay } from '@/modules/common';
import { useChangeLinkType } from '@/modules/links/shared/changes/useChangeLinkType';
import { useSetLinkModifiers } from '@/modules/links/shared/changes/useSetLinkModifiers';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import { GateType, LinkType } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { fetchURLInsights } from '@/modules/links/shared/linkApps/urlInsights';
import {
  getLinkInfo,
  getTitleFromMetadata,
  uploadingLinkThumbnail,
  type LinkMetadata,
} from '@/modules/links/shared/urls/linkInfo';
import { watchAccount } from '@/services/graphql/watchAccount';

/** A link that is locked as sensitive must not show the page's image. */
const takesThumbnail = ({ modifiers, rules }: LinkMember): boolean =>
  !modifiers?.thumbnailUrl && !rules?.gate?.activeOrder?.includes(GateType.sensitiveContent);

/** Saves a new URL, along with what follows from it: the page's title, its image and the link's type. */
export function useUpdateLinkUrlAndType(link: LinkMember) {
  const { updateLink } = useUpdateLink();
  const { setLinkModifiers } = useSetLinkModifiers();
  const { changeLinkType } = useChangeLinkType();

  async function changeUrl(id: number, url: string): Promise<boolean> {
    // The lookups take time, and nothing may be sent for an account that the user has left meanwhile.
    const hasAccountChanged = watchAccount();

    async function takeThumbnail({ thumbnail, image }: LinkMetadata) {
      const thumbnailUrl = await uploadingLinkThumbnail(thumbnail || image);
      if (!thumbnailUrl || hasAccountChanged()) return;
      await setLinkModifiers({
        id,
        modifiers: { thumbnailUrl },
        eventAttributes: { changeType: 'Changed', linkModifier: 'Thumbnail', linkModifierDetail: 'Upload Thumbnail' },
      });
    }

    async function updateType(saved: LinkMember, typeOfUrl: LinkType) {
      if (!saved.type || !saved.url) return void (await changeLinkType(id, LinkType.Classic));
      if (typeOfUrl !== LinkType.Classic && typeOfUrl === saved.type) return;
      // Link apps are only known to the insights service.
      const insight = await fetchURLInsights(saved.url);
      const type = typeOfUrl === LinkType.Classic ? (insight?.linkType ?? typeOfUrl) : typeOfUrl;
      if (type !== saved.type && !hasAccountChanged()) await changeLinkType(id, type, insight?.typeId);
    }

    const { type, metadata } = url ? await getLinkInfo(url) : { type: LinkType.Classic, metadata: {} };
    if (hasAccountChanged()) return false;
    const { data } = await updateLink(id, { url, title: getTitleFromMetadata(metadata) || (link.title ?? '') });
    const saved = data?.updateLink;
    if (!saved) return false;
    if (takesThumbnail(saved)) await takeThumbnail(metadata);
    if (!hasAccountChanged()) await updateType(saved, type);
    return true;
  }

  return {
    /** Resolves to whether the URL was saved. Each step that fails shows its own error. */
    updateLinkAndType: (id: number, url: string) => withLoadingOverlay(() => changeUrl(id, url)),
  };
}
