import { useEffect, useState } from 'react';
import type { LinkMember } from '@/modules/links/shared/Link';
import { getMatches, type MusicMatches } from './getMatches';
import { isMusicLinkType } from './musicOptions';

/** Looks a music link up once for each URL and type. Any other link is ready at once, without matches. */
export function useMatches(link: Pick<LinkMember, 'type' | 'url'> | undefined) {
  const url = isMusicLinkType(link?.type) ? link?.url : undefined;
  const key = `${link?.type} ${url}`;
  const [result, setResult] = useState<{ key: string; matches: MusicMatches | null }>();

  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    void getMatches({ url }).then((matches) => isCurrent && setResult({ key, matches }));
    return () => {
      isCurrent = false;
    };
  }, [key, url]);

  const current = result?.key === key ? result : undefined;
  return { matches: current?.matches ?? null, isMatchDataReady: url ? current !== undefined : link !== undefined };
}
