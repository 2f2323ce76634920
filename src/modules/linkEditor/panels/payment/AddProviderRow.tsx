/*
 * Renders a bordered row that opens the page for adding a payment provider outside the editor. It
 * holds no state and reports nothing back, so a provider added there doesn't reach the form
 * through this component.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Payment providers can only be connected on the website. */
export function AddProviderRow() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The address comes from the translations, so it can differ by language. The role is `link`
  // rather than `button` because a press opens a URL.
  return (
    <TouchableOpacity role="link" onPress={() => Linking.openURL(t('paymentConfig:addPaymentUrl'))} style={styles.row}>
      <View style={styles.badge}>
        <Icon name="banknote" size={20} />
      </View>
      <Text style={styles.text}>{t('paymentConfig:form.addPaymentProvider')}</Text>
      <Icon name="externalLink" size={16} />
    </TouchableOpacity>
  );
}

/**
 * The badge leaves 8 points on each side of its 20-point icon, and the text's `flex: 1` pushes the
 * second icon to the far edge.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    padding: Spacing.SMD,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SM,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  text: { ...ThemedFonts.P2, flex: 1 },
});
