import { useEffect, useRef } from 'react';
import { EventTracking } from '@/eventTracking/EventTracking';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { countLinks } from '../shared/events/countLinks';
import type { Link } from '../shared/Link';

/** Tracks "BuilderViewed" with the link counts, once per mount, when the links have loaded. */
export function useBuilderViewed(links: readonly Link[], isLoading: boolean): void {
  const hasTracked = useRef(false);
  useEffect(() => {
    if (isLoading || hasTracked.current) return;
    hasTracked.current = true;
    EventTracking.trackEvent('BuilderViewed', {
      activeTab: HomeTabRoutes.LinkEditorList,
      source: 'SignIn',
      ...countLinks(links),
    });
  }, [links, isLoading]);
}
