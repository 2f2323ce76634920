/*
 * Shows the offer and reports the creator's answer through three callbacks. It keeps no state and
 * doesn't hide itself: the parent has to stop rendering it after any of them. Going back and the
 * close button both count as closing, which `LinkOffer` keeps apart from pressing Cancel, since
 * just the two lower buttons are tracked as a choice.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, CloseButton, ModalDialog } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../illustrations/ShopIllustration';

/**
 * `onEnable` and `onCancel` are answers; `onClose` means that the creator left without one.
 */
type Props = { onEnable: () => void; onCancel: () => void; onClose: () => void };

/** Offers to earn commission with the link that was just added. */
export function OfferDialog({ onEnable, onCancel, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ModalDialog
      title={t('AutoMonetize:initialView.title')}
      onBack={onClose}
      picture={
        <View style={styles.panel}>
          <View style={styles.picture}>
            <ShopIllustration name="upgradeLinks" />
          </View>
          <CloseButton color={ThemedColors.iconOnBackground} onPress={onClose} wrapperStyles={styles.close} />
        </View>
      }
    >
      <Text style={styles.subtitle}>{t('AutoMonetize:initialView.subtitle')}</Text>
      <Text style={styles.disclaimer}>{t('AutoMonetize:initialView.disclaimer')}</Text>
      <View style={styles.buttons}>
        <Button fullWidth title={t('AutoMonetize:initialView.enable')} onPress={onEnable} />
        <Button fullWidth type="outline" title={t('Global:cancel')} onPress={onCancel} />
      </View>
    </ModalDialog>
  );
}

/**
 * `marginBottom` wins over the general `margin`, so the panel reaches outwards at the top and the
 * sides but keeps its distance from the text below. The close button is positioned absolutely: it
 * lies over the panel and takes no room from the picture.
 */
const themedStyles = ThemedStyleSheet.create({
  // As wide as the dialog.
  panel: {
    margin: -Spacing.L,
    marginBottom: Spacing.L,
    paddingVertical: Spacing.MD,
    paddingHorizontal: Spacing.XL,
    backgroundColor: Colors.DarkBlue,
  },
  picture: { aspectRatio: 1.3 },
  close: { position: 'absolute', top: Spacing.SM, right: Spacing.SM, backgroundColor: 'transparent' },
  subtitle: { ...ThemedFonts.FieldText2, marginTop: Spacing.MD, textAlign: 'center' },
  disclaimer: {
    ...ThemedFonts.FieldText2,
    marginTop: Spacing.MD,
    color: ThemedColors.textSecondary,
    textAlign: 'center',
  },
  buttons: { gap: Spacing.SM, marginTop: Spacing.L },
});
