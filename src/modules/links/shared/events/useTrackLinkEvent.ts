/*
 * Binds a component's name and a link to the two interface events, so that controls pass only what
 * differs per call. The functions keep their identity until the name, link id or type changes.
 */
import { useMemo } from 'react';
import { EventTracking } from '@/eventTracking/EventTracking';

type Metadata = Record<string, unknown>;

/** Tracks interactions with a component's controls, and views of them, for one link. */
export const useTrackLinkEvent = (componentName: string, linkId: number, linkAppType: string | null) =>
  useMemo(() => {
    // The caller's metadata is spread last, so a `linkId` in it replaces the bound one.
    const toPayload = (componentType: string, metadata: Metadata) => ({
      componentName,
      componentType,
      eventMetadata: { linkId, linkAppType, ...metadata },
    });
    return {
      trackInteraction: (componentType: string, interactionType = 'click', metadata: Metadata = {}) =>
        EventTracking.trackEvent('ComponentInteracted', { ...toPayload(componentType, metadata), interactionType }),
      trackView: (componentType: string, metadata: Metadata = {}) =>
        EventTracking.trackEvent('ComponentViewed', toPayload(componentType, metadata)),
    };
  }, [componentName, linkId, linkAppType]);
