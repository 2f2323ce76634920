/*
 * Turns a URL into a QR layout and saves that layout as a PNG on request. Saving asks for the
 * permission first, then renders the picture, and ends in a toast for success or failure.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { addToPhotoLibrary } from '@/platform/photoLibrary';
import { randomId } from '@/platform/random';
import { showAddPhotoDialog } from '@/services/media/addPhotoDialog';
import { qrLayout } from './qrLayout';
import { qrPng } from './qrPng';
import { useDevicePermission } from './useDevicePermission';

export function useQRCode(uri: string, { hasLogo }: { hasLogo: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const getPermission = useDevicePermission('addPhoto');
  // The URL is encoded again only when it or the logo choice changes, not on every render.
  const layout = useMemo(() => qrLayout(uri, { hasLogo }), [uri, hasLogo]);

  async function downloadQRCode(baseName: string): Promise<void> {
    try {
      const permission = await getPermission();
      if (permission === 'blocked') showAddPhotoDialog({ beforeSettings: () => navigation.goBack() });
      // A "declined" answer ends here without a message, because the user has just made that
      // choice.
      if (permission !== 'granted') return;
      await addToPhotoLibrary(`${baseName}-${randomId()}.png`, qrPng(layout));
      Toast.show({ type: 'success', title: t('QRCode:successTips'), timeToDismiss: 3000 });
    } catch (error) {
      // Only a rejection with a plain string reaches the user as text. An `Error` shows the title
      // alone.
      const message = typeof error === 'string' ? error : '';
      Toast.show({ type: 'error', title: t('QRCode:errorTips'), message, timeToDismiss: 3000 });
    }
  }

  return { layout, downloadQRCode };
}
