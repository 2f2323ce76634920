import { EventTracking } from '@/eventTracking/EventTracking';

/** For a press on anything but a `Button`, which tracks itself. */
export const trackPress = (eventTitle: string, features?: Record<string, unknown>): void =>
  EventTracking.trackEvent('ScreenInteracted', {
    interactionType: 'Button',
    interactionFeatures: { eventTitle, createdAt: new Date().toUTCString(), ...features },
  });
