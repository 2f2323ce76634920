import { useEffect, useRef } from 'react';
import { EventTracking } from '@/eventTracking/EventTracking';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { countLinks } from '../shared/events/countLinks';
import type { Link } from '../shared/Link';

/** Tells once what the page held when the creator came to it. */
export function useBuilderViewed(links: readonly Link[], isWaiting: boolean): void {
  const isTold = useRef(false);
  useEffect(() => {
    if (isWaiting || isTold.current) return;
    isTold.current = true;
    EventTracking.trackEvent('BuilderViewed', {
      activeTab: HomeTabRoutes.LinkEditorList,
      source: 'SignIn',
      ...countLinks(links),
    });
  }, [links, isWaiting]);
}
