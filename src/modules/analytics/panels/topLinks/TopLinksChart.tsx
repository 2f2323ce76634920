/*
 * Joins the clicks from the analytics with the details of the active links. The clicked ids tell
 * `useActiveLinks` what is needed, and its links are then looked up by id for the table.
 */
import { useMemo } from 'react';
import type { GetAccountLinkAnalyticsQuery } from '@/api/generated/types';
import { linksById } from '@/modules/links/shared/loading/loadActiveLinks';
import { useActiveLinks } from '@/modules/links/shared/loading/useActiveLinks';
import { Card } from '../Card';
import { PanelFrame } from '../PanelFrame';
import type { PanelProps } from '../PanelProps';
import { TopLinksTable } from './TopLinksTable';

/** The clicked links, in the service's order. */
export function TopLinksChart({ analytics, request }: PanelProps<GetAccountLinkAnalyticsQuery>) {
  // Memoised, because a fresh `[]` on each render would also give the hook a new array of ids each
  // time.
  const clicked = useMemo(() => analytics?.links ?? [], [analytics]);
  const ids = useMemo(() => clicked.map(({ id }) => id), [clicked]);
  const { links, isLoading, hasFailed, retry } = useActiveLinks(ids);
  const known = useMemo(() => linksById(links), [links]);

  const rows = clicked.map(({ id, clicks }) => ({ id, link: known.get(id), clicks: clicks?.total ?? 0 }));
  // The analytics' own loading and failure come first. Only after they have arrived does a failure
  // of the links replace the request's error and retry.
  const haveTitlesFailed = !request.isLoading && !request.hasFailed && hasFailed;
  return (
    <PanelFrame
      request={haveTitlesFailed ? { ...request, hasFailed, onRetry: retry } : request}
      isEmpty={rows.length === 0}
    >
      <Card>
        <TopLinksTable rows={rows} isLoadingTitles={isLoading} />
      </Card>
    </PanelFrame>
  );
}
