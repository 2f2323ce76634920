/*
 * Sends the analytics events of the link app search. Presses and focus go through one helper that
 * fixes the event type and title, while the view event is sent directly with a screen name.
 */
import { EventTracking } from '@/eventTracking/EventTracking';

/**
 * The details are spread last, so a detail called title or action would replace the one set here.
 * The callers below pass other keys.
 */
const trackInteraction = (interactionType: 'Button' | 'Focus', action: string, details?: object): void =>
  EventTracking.trackEvent('ScreenInteracted', {
    interactionType,
    interactionFeatures: { title: 'Search Link Apps', action, ...details },
  });

/** `searchResults` and `linkAdded` are link app ids. */
export const LinkAppSearchEvents = {
  searchLinkAppsOpen: () => trackInteraction('Button', 'open'),

  searchLinkAppsViewed: () => EventTracking.trackEvent('ScreenViewed', { screenName: 'Corvessa.SearchLinkApps' }),

  searchLinkAppsSearchBarFocus: () => trackInteraction('Focus', 'text_input_focus'),

  searchViewClosed: (searchResults: string[], searchTerm: string) =>
    trackInteraction('Button', 'close', { searchResults, searchTerm }),

  searchViewAddLink: (linkAdded: string, searchResults: string[], searchTerm: string) =>
    trackInteraction('Button', 'add_link', { linkAdded, searchResults, searchTerm }),
};
