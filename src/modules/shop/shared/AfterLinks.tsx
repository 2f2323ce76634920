import { useApolloClient } from '@apollo/client/react';
import { useEffect, type PropsWithChildren } from 'react';
import { RenderAfterInteractions } from '@/modules/common';
import { useCachedLinkList } from '@/modules/links/shared/cache/useCachedLinkList';
import { prefetchLinks } from '@/modules/links/shared/loading/loadLinks';

/** Holds back what the first screen can do without, with its code and its requests, until the links have loaded. */
export function AfterLinks({ children }: PropsWithChildren) {
  const client = useApolloClient();
  const hasLoadedLinks = useCachedLinkList() !== undefined;

  // The first tab of a compact layout has no list that would load them.
  useEffect(() => {
    if (!hasLoadedLinks) void prefetchLinks(client);
  }, [client, hasLoadedLinks]);

  return hasLoadedLinks && <RenderAfterInteractions placeholder={<></>}>{children}</RenderAfterInteractions>;
}
