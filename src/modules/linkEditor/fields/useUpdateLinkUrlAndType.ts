import { useApolloClient } from '@apollo/client/react';
import { failureText } from '@/core/errors/failureText';
import { i18nInstance } from '@/i18n/language';
import { Toast, withLoadingOverlay } from '@/modules/common';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { useChangeLinkType } from '@/modules/links/shared/changes/useChangeLinkType';
import { useSetLinkModifiers } from '@/modules/links/shared/changes/useSetLinkModifiers';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import { GateType, LinkType } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { fetchURLInsights } from '@/modules/links/shared/linkApps/urlInsights';
import { linkTypeIdOf } from '@/modules/links/shared/tabs/tabRules';
import {
  detectLinkType,
  getLinkInfo,
  getTitleFromMetadata,
  uploadingLinkThumbnail,
  type LinkMetadata,
} from '@/modules/links/shared/urls/linkInfo';
import { lookedUpUrlOf, setLookedUpUrl } from '@/modules/links/shared/urls/lookedUpUrl';
import { quietIf, quietness, type SavedChange } from '@/services/graphql/saveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { useClearOwnMusicUrls } from '../panels/music/useClearOwnMusicUrls';

/** A link that is locked as sensitive must not show the page's image. */
const takesThumbnail = ({ modifiers, rules }: LinkMember): boolean =>
  !modifiers?.thumbnailUrl && !rules?.gate?.activeOrder?.includes(GateType.sensitiveContent);

/**
 * The type and link app that a link should get for its new URL; undefined if it has them already. "unknown" if a lookup
 * got no answer.
 */
async function nextType(
  link: LinkMember,
  typeOfUrl: LinkType | undefined,
): Promise<{ type: LinkType; linkTypeId?: string } | 'unknown' | undefined> {
  if (!typeOfUrl) return 'unknown';
  const isPlainUrl = typeOfUrl === LinkType.Classic;
  if (!isPlainUrl && typeOfUrl === link.type) return undefined;
  // Only the insights service knows link apps.
  const insight = await fetchURLInsights(link.url ?? '');
  if (insight === undefined) return 'unknown';
  const detected = (isPlainUrl && insight?.linkType) || typeOfUrl;
  const linkApp = linkTypeIdOf(link);
  const keepsLinkApp = !linkApp || !insight?.typeId || linkApp === insight.typeId;
  return detected === link.type && keepsLinkApp ? undefined : { type: detected, linkTypeId: insight?.typeId };
}

const showUncheckedUrl = (): void =>
  Toast.show({
    type: 'error',
    message: i18nInstance.t('LinkEditor:uncheckedUrl'),
    timeToDismiss: 5000,
    replaces: i18nInstance.t(failureText('unexpected')),
  });

/** Saves a new URL, along with what follows from it: the page's title and image, the link's type and its music URLs. */
export function useUpdateLinkUrlAndType(link: LinkMember) {
  const { cache } = useApolloClient();
  const { updateLink } = useUpdateLink();
  const { setLinkModifiers } = useSetLinkModifiers();
  const { changeLinkType } = useChangeLinkType();
  const clearOwnMusicUrls = useClearOwnMusicUrls();

  /** A new type deletes the link's settings, so a link whose URL can't be looked up keeps its type and its music URLs. */
  async function updateType(saved: LinkMember, typeOfUrl: LinkType | undefined, hasAccountChanged: () => boolean) {
    const next = await nextType(saved, typeOfUrl);
    const isUrlCurrent = readLink(cache, saved.id, { optimistic: true })?.url === saved.url;
    if (!isUrlCurrent || hasAccountChanged()) return;
    if (next === 'unknown') return showUncheckedUrl();
    const isTypeSaved = !next || (await changeLinkType(saved.id, next.type, next.linkTypeId)).data;
    if (!isTypeSaved || hasAccountChanged()) return;
    setLookedUpUrl(saved);
    await clearOwnMusicUrls(saved.id);
  }

  /**
   * Resolves to how the URL was saved. Each step that fails shows its own error. The page's title replaces only the one
   * that the link had when the URL was entered.
   */
  async function updateLinkAndType(id: number, url: string, knownTitle: string | null): Promise<SavedChange<unknown>> {
    // The lookups take time, and nothing may be sent for an account that the user has left meanwhile.
    const hasAccountChanged = watchAccount();
    const isQuiet = quietness();

    async function takeThumbnail({ thumbnail, image }: LinkMetadata) {
      const thumbnailUrl = await uploadingLinkThumbnail(thumbnail || image);
      // The user's own picture may have been uploaded meanwhile.
      const current = readLink(cache, id, { optimistic: true });
      if (!thumbnailUrl || !current || !takesThumbnail(current) || hasAccountChanged()) return;
      await setLinkModifiers({
        id,
        modifiers: { thumbnailUrl },
        eventAttributes: { changeType: 'Changed', linkModifier: 'Thumbnail', linkModifierDetail: 'Upload Thumbnail' },
      });
    }

    // An emptied link keeps everything, for when the same URL is entered again.
    const lookedUpUrl = lookedUpUrlOf(readLink(cache, id, { optimistic: true }) ?? link);
    const isLookupDue = url !== '' && url !== lookedUpUrl;
    const { type, metadata } = isLookupDue ? await getLinkInfo(url) : { type: undefined, metadata: {} };
    if (hasAccountChanged()) return {};
    // The user may have entered a title since, during the lookup or before a failed save was repeated.
    const { title } = readLink(cache, id, { optimistic: true }) ?? link;
    const pageTitle = title === knownTitle ? getTitleFromMetadata(metadata) : '';
    const result = await quietIf(isQuiet, () => updateLink(id, pageTitle ? { url, title: pageTitle } : { url }));
    const saved = result.data?.updateLink;
    if (!saved) return result;
    setLookedUpUrl(saved, lookedUpUrl);
    if (!isLookupDue) return result;
    if (takesThumbnail(saved)) await takeThumbnail(metadata);
    await updateType(saved, type, hasAccountChanged);
    return result;
  }

  return {
    updateLinkAndType,
    /**
     * For a stored URL that is entered again: repeats a lookup that got no answer. The title and the image stay: the user
     * may have changed them since.
     */
    async repeatLookup() {
      const { url } = link;
      if (!url || url === lookedUpUrlOf(link)) return;
      const hasAccountChanged = watchAccount();
      await withLoadingOverlay(async () => updateType(link, await detectLinkType(url), hasAccountChanged));
    },
  };
}
