import { appLinks } from '@/core/settings/appLinks';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { SchemaEventTracking } from '@/eventTracking/SchemaEventTracking';
import { Linking } from '@/services/Linking';

const { SocialPlanningModalContinueClicked: KEY } = AsyncStorageKeys;

/** Shows the offer until the creator has accepted it once on this device, and from then on opens the planner itself. */
export async function openSocialPlanner(showOffer: () => void): Promise<void> {
  const hasAccepted = await AsyncStorage.getItem(KEY, 'false').catch(() => 'false');
  if (hasAccepted === 'true') return openPlannerSite();
  showOffer();
  SchemaEventTracking.trackEvent('ModalViewed', { modal: { modalTitle: 'Try Tavrel' } });
}

export function acceptSocialPlanner(): void {
  // If saving fails, the offer shows again.
  AsyncStorage.setItem(KEY, 'true').catch(() => undefined);
  openPlannerSite();
}

function openPlannerSite(): void {
  Linking.openURL(appLinks.TAVREL_URL);
  SchemaEventTracking.trackEvent('AdminOutboundLinkClicked', {
    destinationTitle: 'Tavrel',
    destinationURL: appLinks.TAVREL_URL,
  });
}
