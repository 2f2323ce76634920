import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DragGrip } from '@/modules/common';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ContentDeleteButton } from './ContentDeleteButton';
import { ProductActions } from './ProductActions';
import { ProductImage } from './ProductImage';
import { productRowStates, type ProductRowState } from './productRowStates';
import { ProductSubheader } from './ProductSubheader';

type Props = {
  product: ShopProduct;
  productState: ProductRowState;
  onPress?: () => void;
  /** Shows a delete button at the start of the row. */
  onDelete?: () => void;
  showPrice?: boolean;
  displayCommissionBadge?: boolean;
  /** Space above and below, as between the rows of a list. */
  addSpacerPadding?: boolean;
};

/** A product in a list. `productState` says what the row is for. In the state "default" it needs a `DragList` around it. */
export function ProductDetails({
  product,
  productState,
  onPress,
  onDelete,
  showPrice = true,
  displayCommissionBadge,
  addSpacerPadding = false,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { titleLines, showsRetailer, Note, hasActions, hasGrip } = productRowStates[productState];
  return (
    <Animated.View
      // A draggable row would fade in again whenever it is lifted.
      entering={hasGrip ? undefined : FadeIn.duration(500)}
      style={[styles.row, productState === 'large' && styles.stacked, addSpacerPadding && styles.spaced]}
    >
      {onDelete && <ContentDeleteButton title={product.details.title} onPress={onDelete} />}
      <ProductImage {...{ product, productState, displayCommissionBadge, onPress }} />
      <View style={[styles.column, showsRetailer && styles.tall]}>
        <Details onPress={onPress}>
          <View style={styles.texts}>
            <Text numberOfLines={titleLines} style={styles.title}>
              {product.details.title}
            </Text>
            {showsRetailer && <ProductSubheader details={product.details} showPrice={showPrice} />}
          </View>
          {Note && <Note product={product} />}
        </Details>
        {hasActions && <ProductActions product={product} />}
      </View>
      {hasGrip && (
        <View style={styles.grip}>
          <DragGrip title={product.details.title} size={16} testID="Product Drag Icon" />
        </View>
      )}
    </Animated.View>
  );
}

function Details({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  const styles = useThemedStyleSheet(themedStyles);
  if (!onPress) return <View style={styles.details}>{children}</View>;
  return (
    <TouchableOpacity role="button" activeOpacity={0.6} onPress={onPress} style={styles.details}>
      {children}
    </TouchableOpacity>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD, backgroundColor: ThemedColors.container },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  spaced: { paddingVertical: Spacing.MD },
  // Not `flex: 1`, which has no height in a stacked row on phones.
  column: { flexGrow: 1, flexShrink: 1, gap: Spacing.SM },
  // As high as the picture. A title alone is centred beside it.
  tall: { alignSelf: 'stretch' },
  details: { flexGrow: 1, justifyContent: 'space-between', gap: Spacing.SM },
  texts: { gap: Spacing.XS },
  title: ThemedFonts.P2,
  // The grip's touch area is wider than its icon.
  grip: { marginHorizontal: -Spacing.SM },
});
