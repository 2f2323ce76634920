/*
 * Draws a modal dialog with an illustration, a mock settings row in which Amazon is switched on
 * but locked, an explanation and a button. It holds no state: going back, the close button and the
 * main button all call `onClose`, and the parent must then unmount the dialog to make it
 * disappear.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, CloseButton, ModalDialog } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { DisabledSwitchIcon } from './DisabledSwitchIcon';

/** Explains why the shop hides its Amazon products for now. Shown while mounted. */
export function ShopAmazonOnboardDialog({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The switch in the panel is only a picture, hidden from screen readers and deaf to touches, so
  // the description has to carry the meaning by itself.
  return (
    <ModalDialog
      title={t('Shop:amazonOnboarding.moreInfoDialogTitle')}
      onBack={onClose}
      picture={
        <View style={styles.picture}>
          <ShopIllustration name="amazonProducts" width={200} />
          <View style={styles.panel}>
            <Text style={styles.retailer}>Amazon</Text>
            <DisabledSwitchIcon />
          </View>
          <CloseButton onPress={onClose} wrapperStyles={styles.close} />
        </View>
      }
    >
      <Text style={styles.description}>{t('Shop:amazonOnboarding.moreInfoDialogDescription')}</Text>
      <Button fullWidth title={t('Shop:amazonOnboarding.dialogCta')} onPress={onClose} />
    </ModalDialog>
  );
}

/**
 * `close` is positioned absolutely, so it takes no room in the column and doesn't push the
 * illustration down. The negative offsets move it `Spacing.SM` beyond the top and right edges of
 * its container.
 */
const themedStyles = ThemedStyleSheet.create({
  picture: { alignItems: 'center', gap: Spacing.SMD, marginBottom: Spacing.L },
  close: { position: 'absolute', top: -Spacing.SM, right: -Spacing.SM, margin: 0 },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    paddingVertical: Spacing.SMD,
    paddingHorizontal: Spacing.MD,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.MD,
  },
  retailer: ThemedFonts.SubH1,
  description: {
    ...ThemedFonts.P2,
    marginTop: Spacing.SM,
    marginBottom: Spacing.L,
    color: ThemedColors.textSecondary,
    textAlign: 'center',
  },
});
