import type { PropsWithChildren } from 'react';
import { RenderAfterInteractions } from '@/modules/common';
import { useCachedLinkList } from '@/modules/links/shared/cache/useCachedLinkList';

/** Holds back what the first screen can do without, with its code and its requests, until the links show. */
export function AfterLinks({ children }: PropsWithChildren) {
  const hasLoadedLinks = useCachedLinkList() !== undefined;
  return hasLoadedLinks && <RenderAfterInteractions placeholder={<></>}>{children}</RenderAfterInteractions>;
}
