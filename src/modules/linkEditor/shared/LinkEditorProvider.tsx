import { createContext, useCallback, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import { getLinkMetadata as fetchMetadata, type LinkMetadata } from '@/modules/links/shared/addresses/linkInformation';
import { useSetLinkModifiersInjectingId } from '@/modules/links/shared/changes/useSetLinkModifiers';
import type { Link } from '@/modules/links/shared/Link';

/** A link in the editor knows the collection that holds it. */
export type EditedLink = Link & { parent: number | null };

export type LinkEditorContextValue = {
  link: EditedLink;
  /** Saves modifiers of this link, or of the one that is named. */
  setLinkModifiers: ReturnType<typeof useSetLinkModifiersInjectingId>;
  /** What the page at an address says about itself, asked for once. */
  getLinkMetadata: (page: { url: string }) => Promise<LinkMetadata>;
};

const LinkEditorContext = createContext<LinkEditorContextValue | undefined>(undefined);

export function LinkEditorProvider({ id, link, children }: PropsWithChildren<{ id: number; link: EditedLink }>) {
  const setLinkModifiers = useSetLinkModifiersInjectingId(id);
  const [known] = useState(() => new Map<string, LinkMetadata>());
  const getLinkMetadata = useCallback(
    async ({ url }: { url: string }) => {
      const metadata = known.get(url) ?? (await fetchMetadata(url));
      known.set(url, metadata);
      return metadata;
    },
    [known],
  );
  const value = useMemo(() => ({ link, setLinkModifiers, getLinkMetadata }), [link, setLinkModifiers, getLinkMetadata]);
  return <LinkEditorContext value={value}>{children}</LinkEditorContext>;
}

export function useLinkEditorContext(): LinkEditorContextValue {
  const value = useContext(LinkEditorContext);
  if (!value) throw new Error('useLinkEditorContext should be only used inside and LinkEditorProvider');
  return value;
}
