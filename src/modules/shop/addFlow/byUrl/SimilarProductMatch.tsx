/*
 * Renders a section of similar catalogue products: a heading, a notice if some of them are hidden
 * Amazon products, the cards, and a button that asks for the rest. The component keeps no state of
 * its own. The parent holds `isExpanded`, has to change it when `onExpand` is called, and decides
 * for each product whether its card reads as added.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { HiddenAmazonAlert } from '../../amazon/HiddenAmazonAlert';
import { useHasHiddenProducts } from '../../amazon/useAreAmazonProductsHidden';
import { ProductDetailCard } from '../../products/row/ProductDetailCard';
import type { ShopProduct } from '../../shared/ShopProduct';

type Props = {
  products: readonly ShopProduct[];
  isAlreadyAdded: (product: ShopProduct) => boolean;
  /** Otherwise only the first product shows. */
  isExpanded: boolean;
  onExpand: () => void;
};

/** Products of the catalogue that are similar to the one at a URL. Unlike that one, they earn a commission. */
export function SimilarProductMatch({ products, isAlreadyAdded, isExpanded, onExpand }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Looks at the whole list, so the notice can show while the Amazon product is still behind the
  // button. The hooks stay above the early return, because React needs the same hooks on each
  // render and the list may go from empty to filled.
  const hasHidden = useHasHiddenProducts(products);
  if (products.length === 0) return null;
  // With three products, `slice(0, 1)` gives one card and the button. Once expanded, `slice(0,
  // undefined)` gives all three and the button goes.
  return (
    <View style={styles.section}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {t('Shop:add.product.similarItems')}
        </Text>
        <Text style={styles.text}>{t('Shop:add.product.fromCatalogMessage')}</Text>
      </View>
      {hasHidden && <HiddenAmazonAlert />}
      {products.slice(0, isExpanded ? undefined : 1).map((product) => (
        <ProductDetailCard
          key={product.id}
          productId={product.id}
          productState={isAlreadyAdded(product) ? 'added' : 'add'}
          showPrice={false}
          displayCommissionBadge
        />
      ))}
      {!isExpanded && products.length > 1 && (
        <Button
          type="outline"
          fullWidth
          title={t('Shop:add.product.showMore')}
          IconRight={DownIcon}
          onPress={onExpand}
        />
      )}
    </View>
  );
}

const DownIcon = () => <Icon name="chevronDown" size={16} />;

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.MD, paddingTop: Spacing.MD, borderTopWidth: 1, borderTopColor: ThemedColors.divider },
  texts: { gap: Spacing.XS },
  title: ThemedFonts.SubH1,
  text: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
