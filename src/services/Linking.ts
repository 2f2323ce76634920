import { Toast } from '@/core/handles/toast';
import { withoutQuery } from '@/core/urls';
import { EventTracking } from '@/eventTracking/EventTracking';
import { i18nInstance } from '@/i18n/language';
import { openUrl } from '@/platform/openUrl';
import { holdPresses } from '@/platform/pressHold';

/** The app's one way to open an external URL. */
export const Linking = {
  /** Returns at once, and shows an error toast if the URL can't be opened. */
  openURL(url: string): void {
    // A second tap would open it twice.
    holdPresses();
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Opened URL in Browser',
      interactionFeatures: { url: withoutQuery(url) },
    });
    void openUrl(url).then((isOpen) => {
      if (!isOpen) Toast.show({ type: 'error', title: i18nInstance.t('Global:linkOpenError') });
    });
  },
};
