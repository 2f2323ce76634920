/*
 * Draws an illustration above a short centred text, to fill the picture strip when a collection
 * has no products to show.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';

/** Takes the place of the pictures of a collection without products. */
export function EmptyCollection() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.box}>
      <ShopIllustration name="emptyCollection" width={80} />
      <Text style={styles.text}>{t('ShopCollection:emptyCollection')}</Text>
    </View>
  );
}

/**
 * The strip lays out its children in a row. With flex: 1 the box takes the width available there,
 * so that the illustration and the text are centred across the strip and not squeezed to one side.
 */
const themedStyles = ThemedStyleSheet.create({
  box: { flex: 1, alignItems: 'center', gap: Spacing.XS, padding: Spacing.SMD },
  text: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary, textAlign: 'center' },
});
