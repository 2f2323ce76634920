/*
 * Puts a product's clicks and earnings into one translated sentence, with the figures in a heavier
 * style than the words around them.
 */
import { Text } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { formatValue } from '@/modules/analytics/shared/formatValue';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShopProduct } from '../../shared/ShopProduct';
import { formatStoredPrice } from '../productMoney';

/** How often a product was clicked, and what it has earned. */
export function ProductResults({ product: { analytics, details } }: { product: ShopProduct }) {
  const styles = useThemedStyleSheet(themedStyles);
  // `commissionEarned` is kept in cents, unlike `price`, so it is formatted without conversion. It
  // is null when nothing has been earned, and then counts as 0, so the sentence still has an
  // amount.
  return (
    <Text style={styles.line}>
      <RichText
        text="Shop:product.analyticsLabel"
        values={{
          clicks: formatValue(analytics.clicks, 'count'),
          earned: formatStoredPrice(details.commissionEarned ?? 0, details.currency),
        }}
        components={{ 0: <Text style={styles.figure} /> }}
      />
    </Text>
  );
}

/**
 * `line` replaces the font family of `SubH2` with the regular one; `figure` keeps it, which sets
 * the numbers apart.
 */
const themedStyles = ThemedStyleSheet.create({
  line: { ...ThemedFonts.SubH2, fontFamily: FontFamily.Regular, color: ThemedColors.textSecondary },
  figure: ThemedFonts.SubH2,
});
