import { useMemo } from 'react';
import { EventTracking } from '@/eventTracking/EventTracking';

type Metadata = Record<string, unknown>;

/** Records which control of a component was touched or shown, and for which link. */
export const useTrackLinkEvent = (componentName: string, linkId: number, linkAppType: string | null) =>
  useMemo(() => {
    const describe = (componentType: string, metadata: Metadata) => ({
      componentName,
      componentType,
      eventMetadata: { linkId, linkAppType, ...metadata },
    });
    return {
      trackInteraction: (componentType: string, interactionType = 'click', metadata: Metadata = {}) =>
        EventTracking.trackEvent('ComponentInteracted', { ...describe(componentType, metadata), interactionType }),
      trackView: (componentType: string, metadata: Metadata = {}) =>
        EventTracking.trackEvent('ComponentViewed', describe(componentType, metadata)),
    };
  }, [componentName, linkId, linkAppType]);
