import { EventTracking } from '../eventTracking/EventTracking';
import { openAddress } from '../platform/addresses';

/** The app's one way to open an outside address. */
export const Linking = {
  openURL(url: string): void {
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Opened URL in Browser',
      interactionFeatures: { url },
    });
    void openAddress(url);
  },
};
