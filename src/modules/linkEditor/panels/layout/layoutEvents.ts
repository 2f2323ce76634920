/*
 * Reports to event tracking that the layout panel was viewed and what was pressed in it.
 */
import type { LinkType, VisualLinkPreviewLayoutOption } from '@/api/generated/enumerations';
import { EventTracking } from '@/eventTracking/EventTracking';

export const layoutPanelViewed = (): void =>
  EventTracking.trackEvent('ScreenViewed', { screenName: 'Corvessa.LinkLayoutPanel' });

/**
 * Shares its event name with the alert's click, so only `title` tells the two apart. `linkType` is
 * sent as null when there is none.
 */
export const layoutOptionClicked = (
  linkId: number,
  linkType: LinkType | null,
  layoutOption: VisualLinkPreviewLayoutOption,
  hasThumbnail: boolean,
): void =>
  EventTracking.trackEvent('ScreenInteracted', {
    interactionType: 'Button',
    interactionFeatures: {
      title: 'Layout Option Clicked',
      action: 'click',
      linkId,
      linkType,
      layoutOption,
      hasThumbnail,
    },
  });

export const layoutLinkAppsAlertClicked = (linkId: number, linkType: LinkType | null): void =>
  EventTracking.trackEvent('ScreenInteracted', {
    interactionType: 'Button',
    interactionFeatures: { title: 'Layout Link Apps Alert Clicked', action: 'click', linkId, linkType },
  });
