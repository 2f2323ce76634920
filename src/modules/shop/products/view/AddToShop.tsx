/*
 * Renders a screen footer with the commission and its label next to a button that adds the
 * product. It holds no state, and leaves to its caller both the formatting of the commission and
 * what a press does.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ScreenFooter } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  /** Already formatted. */
  commissionText: string;
  /**
   * PreviewProductView passes a handler that picks the product when it is in an add flow, and one
   * that adds it to the storefront otherwise.
   */
  onPress: () => void;
};

/** What a product earns, and a button to add it. */
export function AddToShop({ commissionText, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ScreenFooter style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.commission}>{t('Shop:add.product.preview.commission', { commissionText })}</Text>
        <Text style={styles.label}>{t('Shop:add.product.preview.commissionLabel')}</Text>
      </View>
      <Button title={t('Shop:add.product.preview.addToShopButton')} onPress={onPress} />
    </ScreenFooter>
  );
}

/**
 * The texts take the width that the button leaves, which keeps the button at the end of the row
 * however short the commission is.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  texts: { flex: 1, gap: Spacing.XS },
  commission: ThemedFonts.H1,
  label: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
