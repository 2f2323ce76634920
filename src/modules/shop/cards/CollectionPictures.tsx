import { View } from 'react-native';
import type { ProductFragment } from '@/api/generated/types';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CollectionProductCard } from './CollectionProductCard';
import { EmptyCollection } from './EmptyCollection';

const maxVisible = 4;

type Props = { products: readonly ProductFragment[] | null; arePressable?: boolean };

/** The pictures of a collection's first products, side by side. */
export function CollectionPictures({ products, arePressable }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.strip}>
      {products?.length ? (
        products
          .slice(0, maxVisible)
          // Keyed by index, so that a recycled card only swaps its pictures.
          .map((product, index) => <CollectionProductCard key={index} product={product} isPressable={arePressable} />)
      ) : (
        <EmptyCollection />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  strip: { flexDirection: 'row', maxWidth: '100%', backgroundColor: ThemedColors.sectionStyleFill },
});
