import { useApolloClient } from '@apollo/client/react';
import { withLoadingOverlay } from '@/modules/common';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { useChangeLinkType } from '@/modules/links/shared/changes/useChangeLinkType';
import { useSetLinkModifiers } from '@/modules/links/shared/changes/useSetLinkModifiers';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import { GateType, LinkType } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { fetchURLInsights } from '@/modules/links/shared/linkApps/urlInsights';
import { linkTypeIdOf } from '@/modules/links/shared/tabs/tabRules';
import {
  getLinkInfo,
  getTitleFromMetadata,
  uploadingLinkThumbnail,
  type LinkMetadata,
} from '@/modules/links/shared/urls/linkInfo';
import { watchAccount } from '@/services/graphql/watchAccount';
import { useClearOwnMusicUrls } from '../panels/music/useClearOwnMusicUrls';

/** A link that is locked as sensitive must not show the page's image. */
const takesThumbnail = ({ modifiers, rules }: LinkMember): boolean =>
  !modifiers?.thumbnailUrl && !rules?.gate?.activeOrder?.includes(GateType.sensitiveContent);

/** The type and link app that a link should get for its saved URL; undefined if it has them already. */
async function nextType(
  link: LinkMember,
  typeOfUrl: LinkType,
): Promise<{ type: LinkType; linkTypeId?: string } | undefined> {
  const { type, url } = link;
  if (!type || !url) return { type: LinkType.Classic };
  const isPlainUrl = typeOfUrl === LinkType.Classic;
  if (!isPlainUrl && typeOfUrl === type) return undefined;
  // Only the insights service knows link apps.
  const insight = await fetchURLInsights(url);
  const detected = (isPlainUrl && insight?.linkType) || typeOfUrl;
  const linkApp = linkTypeIdOf(link);
  const keepsLinkApp = !linkApp || !insight?.typeId || linkApp === insight.typeId;
  return detected === type && keepsLinkApp ? undefined : { type: detected, linkTypeId: insight?.typeId };
}

/** Saves a new URL, along with what follows from it: the page's title and image, the link's type and its music URLs. */
export function useUpdateLinkUrlAndType(link: LinkMember) {
  const { cache } = useApolloClient();
  const { updateLink } = useUpdateLink();
  const { setLinkModifiers } = useSetLinkModifiers();
  const { changeLinkType } = useChangeLinkType();
  const clearOwnMusicUrls = useClearOwnMusicUrls();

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

    const { type, metadata } = url ? await getLinkInfo(url) : { type: LinkType.Classic, metadata: {} };
    if (hasAccountChanged()) return false;
    // A phone's keyboard stays above the overlay, so the title may have been edited during the lookup.
    const { title } = readLink(cache, id, { optimistic: true }) ?? link;
    const { data } = await updateLink(id, { url, title: getTitleFromMetadata(metadata) || (title ?? '') });
    const saved = data?.updateLink;
    if (!saved) return false;
    if (takesThumbnail(saved)) await takeThumbnail(metadata);
    const next = await nextType(saved, type);
    if (next && !hasAccountChanged()) await changeLinkType(id, next.type, next.linkTypeId);
    if (link.url && link.url !== saved.url && !hasAccountChanged()) await clearOwnMusicUrls(id);
    return true;
  }

  return {
    /** Resolves to whether the URL was saved. Each step that fails shows its own error. */
    updateLinkAndType: (id: number, url: string) => withLoadingOverlay(() => changeUrl(id, url)),
  };
}
