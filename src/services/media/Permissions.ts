/*
 * Makes sure that the app may use the camera or the photo library, and answers with a boolean.
 * `PermissionFactory` ties a permission to the message for its dialog and returns the function
 * that checks, then prompts or points to the settings.
 */
import { Dialog } from '@/core/handles/dialog';
import { i18nInstance } from '@/i18n/language';
import { permissions } from '@/platform/permissions';
import type { PermissionName, PermissionStatus } from '@/platform/permissions.types';

type MessageKey = 'pickImage' | 'captureImage';

/**
 * Access to a selection of photos is enough, so "limited" counts as granted.
 */
export const isGranted = (status: PermissionStatus): boolean => status === 'granted' || status === 'limited';

/** Requests the permission, or offers to open the system settings if it is blocked. */
export const PermissionFactory =
  ({ permission, translationKey }: { permission: PermissionName; translationKey: MessageKey }) =>
  async (): Promise<boolean> => {
    const status = await permissions.check(permission);
    if (isGranted(status)) return true;
    // Here "denied" means that the system can still ask. A refusal in that prompt gives false
    // without the settings dialog.
    if (status === 'denied') return isGranted(await permissions.request(permission));
    // The dialog isn't awaited: the caller gets false at once, and access granted in the settings
    // counts from the next call on.
    showSettingsDialog(translationKey);
    return false;
  };

export const Permissions = {
  camera: PermissionFactory({ permission: 'camera', translationKey: 'captureImage' }),
  library: PermissionFactory({ permission: 'photoLibrary', translationKey: 'pickImage' }),
};

function showSettingsDialog(translationKey: MessageKey): void {
  const { t } = i18nInstance;
  Dialog.show({
    title: t('Permissions:title'),
    message: t(`Permissions:messages.${translationKey}`),
    buttons: [
      { text: t('Permissions:dismiss'), style: 'cancel' },
      { text: t('Permissions:settings'), onPress: () => void permissions.openSettings() },
    ],
  });
}
