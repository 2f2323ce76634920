/*
 * Lays out one product as a row: its picture, its title and retailer, and below them clicks,
 * earnings and the copy button. Pressing the row or its texts calls the same handler from the
 * parent, while the copy button handles its own presses. The row makes no changes to the product
 * itself.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { InfoChip, PressableHighlight } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ClicksChip } from '../cards/ClicksChip';
import { commissionDisplay, earningsDisplay } from '../products/productMoney';
import { ProductPicture } from '../shared/ProductPicture';
import type { ShopProduct } from '../shared/ShopProduct';
import { CopyToClipboardButton } from './CopyToClipboardButton';

/**
 * `onPress` is handed to two nested pressables, the row for touches and the texts for keyboards
 * and screen readers.
 */
type Props = { product: ShopProduct; onPress: () => void };

/** What a product pays, how it is doing, and a button that copies its link. */
export function MyProductsListItem({ product: { id, details, analytics }, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Falsy without a commission currency, and the line then holds the vendor alone. With a
  // commission of 5% and the vendor Workbench it reads "5% at Workbench".
  const percentage = details.commissionCurrency && commissionDisplay(details);
  // The commission shares a text with the vendor, so a product without a vendor shows neither. The
  // copy button has the product's id as its key: if the row is reused for another product, a new
  // button starts as idle instead of still saying that the link was copied.
  return (
    <View style={styles.background}>
      {/* Keyboards and screen readers press the texts: a button can't contain the one that copies. */}
      <PressableHighlight accessible={false} role="none" tabIndex={-1} onPress={onPress} style={styles.row}>
        <View>
          <ProductPicture uri={details.image} size={80} />
        </View>
        <View style={styles.column}>
          <Pressable role="button" onPress={onPress} style={styles.texts}>
            {details.title !== '' && (
              <Text numberOfLines={1} style={styles.title}>
                {details.title}
              </Text>
            )}
            {details.vendor !== '' && (
              <Text numberOfLines={1} style={styles.retailer}>
                {percentage && t('Shop:myProducts.commission', { percentage })}
                {details.vendor}
              </Text>
            )}
          </Pressable>
          <View style={styles.footer}>
            <View style={styles.chips}>
              <ClicksChip analytics={analytics} />
              <InfoChip text={t('Shop:myProducts.earned', { earned: earningsDisplay(details) })} />
            </View>
            <CopyToClipboardButton key={id} productId={id} />
          </View>
        </View>
      </PressableHighlight>
    </View>
  );
}

/**
 * The chips may shrink and wrap, so that long earnings take a second line instead of pushing the
 * copy button out of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  // Covers the buttons under the row.
  background: { backgroundColor: ThemedColors.container },
  row: { flexDirection: 'row', gap: Spacing.SMD, padding: Spacing.MD },
  column: { flex: 1, justifyContent: 'space-between', gap: Spacing.SM },
  texts: { gap: Spacing.XXS },
  title: ThemedFonts.SubH2,
  retailer: { ...ThemedFonts.LinkBlockURL, color: ThemedColors.textSecondary },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.SM },
  chips: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: Spacing.XS },
});
