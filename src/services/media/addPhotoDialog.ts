/*
 * Shows a dialog whose settings button first runs the caller's callback and then opens the system
 * settings, while cancelling does neither.
 */
import { Dialog } from '@/core/handles/dialog';
import { i18nInstance } from '@/i18n/language';
import { platform } from '@/platform/device';
import { permissions } from '@/platform/permissions';

/** Explains where this system's settings allow saving pictures, and offers to open them. */
export function showAddPhotoDialog({ beforeSettings }: { beforeSettings: () => void }): void {
  const { t } = i18nInstance;
  const openSettings = () => {
    // Must come first: opening the settings takes the user out of the app.
    beforeSettings();
    void permissions.openSettings();
  };
  Dialog.show({
    title: t('QRCode:permissionTitle'),
    message: t(platform === 'ios' ? 'QRCode:permissionIOS' : 'QRCode:permissionAndroid'),
    buttons: [
      { text: t('Global:cancel'), style: 'cancel' },
      { text: t('Permissions:settings'), onPress: openSettings },
    ],
  });
}
