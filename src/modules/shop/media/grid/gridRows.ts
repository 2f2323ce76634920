import type { UgcContentInput } from '@/api/generated/types';
import type { AccountMedia } from '../sources/mediaSource';

export type GridRow = { key: string } & (
  | { kind: 'media'; item: UgcContentInput; number: number }
  // These take the whole width.
  | { kind: 'empty' | 'failed' }
  | { kind: 'end'; loadNextPage: AccountMedia['loadNextPage'] }
);

/** One account below another. Scrolling loads more of the last one only, or nobody would ever get past the first. */
export const gridRows = (accounts: readonly AccountMedia[]): GridRow[] =>
  accounts.flatMap(({ integrationId, media, loadNextPage }, index) => {
    const keyOf = (part: string) => `social-integration-${integrationId}-${part}`;
    const rows: GridRow[] = (media ?? []).map((item, position) => ({
      key: keyOf(item.contentId ?? ''),
      kind: 'media',
      item,
      number: position + 1,
    }));
    if (!media) rows.push({ key: keyOf('failed'), kind: 'failed' });
    else if (media.length === 0) rows.push({ key: keyOf('empty'), kind: 'empty' });
    if (index < accounts.length - 1) rows.push({ key: keyOf('end'), kind: 'end', loadNextPage });
    return rows;
  });
