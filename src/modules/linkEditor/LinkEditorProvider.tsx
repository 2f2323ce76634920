import { createContext, useCallback, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import { useSetLinkModifiersInjectingId } from '@/modules/links/shared/changes/useSetLinkModifiers';
import type { Link } from '@/modules/links/shared/Link';
import { useLinkAppSettings } from '@/modules/links/shared/linkApps/useLinkAppSettings';
import { linkTypeIdOf } from '@/modules/links/shared/tabs/tabRules';
import { getLinkMetadata as fetchMetadata, type LinkMetadata } from '@/modules/links/shared/urls/linkInfo';

/** `parent` is the id of the link's collection, or null for a top-level link. */
export type EditedLink = Link & { parent: number | null };

export type LinkEditorContextValue = {
  link: EditedLink;
  /** A link app's definition. It is requested here, so that the strip and the panel share one request and its failure. */
  definition: ReturnType<typeof useLinkAppSettings>;
  /** Saves the open link's modifiers, or another link's if an `id` is passed. */
  setLinkModifiers: ReturnType<typeof useSetLinkModifiersInjectingId>;
  /** Fetches a web page's title and image. Cached by URL while the editor is open. */
  getLinkMetadata: (page: { url: string }) => Promise<LinkMetadata>;
};

const LinkEditorContext = createContext<LinkEditorContextValue | undefined>(undefined);

export function LinkEditorProvider({ id, link, children }: PropsWithChildren<{ id: number; link: EditedLink }>) {
  const setLinkModifiers = useSetLinkModifiersInjectingId(id);
  const { settings, status, retry } = useLinkAppSettings(linkTypeIdOf(link));
  const [metadataByUrl] = useState(() => new Map<string, LinkMetadata>());
  const getLinkMetadata = useCallback(
    async ({ url }: { url: string }) => {
      const metadata = metadataByUrl.get(url) ?? (await fetchMetadata(url));
      metadataByUrl.set(url, metadata);
      return metadata;
    },
    [metadataByUrl],
  );
  const value = useMemo(
    () => ({ link, definition: { settings, status, retry }, setLinkModifiers, getLinkMetadata }),
    [link, settings, status, retry, setLinkModifiers, getLinkMetadata],
  );
  return <LinkEditorContext value={value}>{children}</LinkEditorContext>;
}

export function useLinkEditorContext(): LinkEditorContextValue {
  const value = useContext(LinkEditorContext);
  if (!value) throw new Error('useLinkEditorContext should be only used inside and LinkEditorProvider');
  return value;
}
