/*
 * Shows the QR code that leads to the selected account and lets the user save it to the photo
 * library. The URL goes into `useQRCode`, which returns one layout for `QRCodeComponent` to draw
 * and a function that saves that same layout, so the screen and the file match. A flagged toggle
 * takes the logo out of both at once. The caption shows the readable address with the username,
 * while the code itself holds the uuid.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { publicSite } from '@/core/settings/publicSite';
import { withoutHttps } from '@/core/urls';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, CorvaMark, ModalScreen, RowWithToggle, ScreenFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Intro } from '../parts/Intro';
import { useModalViewed } from '../useModalViewed';
import { QRCodeComponent } from './QRCodeComponent';
import { useQRCode } from './useQRCode';

export function QRCodeView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { accountUuid, username } = useSelectedAccount();
  const canHideLogo = useFlag('qr_code_logo_toggle_1');
  // Kept for this screen only: each new visit starts with the logo shown.
  const [isLogoHidden, setIsLogoHidden] = useState(false);
  // By the uuid, so that a printed code outlives a change of the username.
  const uri = `${publicSite}/qr/${accountUuid}`;
  // The logo goes only if the flag is on and the toggle is set. If the flag turns off while the
  // toggle is set, the logo comes back, since the user no longer has a row to undo it.
  const { layout, downloadQRCode } = useQRCode(uri, { hasLogo: !(canHideLogo && isLogoHidden) });
  useModalViewed('Admin Share Your Corvessa - QR Code');

  // `||` rather than `??`, so that an empty username also falls back to the fixed name.
  const save = () => void downloadQRCode(username || 'corvessa-qr');

  return (
    <ModalScreen title="QRCode:title">
      <ScreenFrame footer={<Button fullWidth type="outline" title={t('QRCode:saveToPhotosButton')} onPress={save} />}>
        <Intro>{t('QRCode:defaultMessage')}</Intro>
        <View style={styles.code}>
          <QRCodeComponent layout={layout} />
          {canHideLogo && (
            <RowWithToggle text={t('QRCode:hideLogo')} checked={isLogoHidden} onPress={setIsLogoHidden} />
          )}
        </View>
        <View style={styles.caption}>
          <CorvaMark width={20} dotColor={ThemedColors.primary} />
          <Text style={styles.url}>{`${withoutHttps(publicSite)}/${username}`}</Text>
        </View>
      </ScreenFrame>
    </ModalScreen>
  );
}

const themedStyles = ThemedStyleSheet.create({
  code: { alignSelf: 'center', gap: Spacing.LG, marginTop: Spacing.SM, marginHorizontal: Spacing.L },
  caption: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SM,
    margin: Spacing.LG,
  },
  url: { ...ThemedFonts.SubH1, flexShrink: 1 },
});
