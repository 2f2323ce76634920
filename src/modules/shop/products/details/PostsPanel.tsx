/*
 * Shows the posts that contain a product as a grid with three cells to a row, each a thumbnail
 * over a title of at most two lines. The cell width and the column gap in the styles are two
 * halves of one calculation, so changing either alone breaks the grid.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { UgcCard } from '../../cards/UgcCard';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ShopBottomSheetStore } from '../../stores/ShopBottomSheetStore';
import { useGetProductPosts } from './groupsOfProduct';
import { GroupsPanel } from './GroupsPanel';

export function PostsPanel({ product }: { product: ShopProduct }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const screen = useWindowDimensions();
  // Each cell gives up one SM, and the two gaps of 1.5 SM use up those three. With a window of
  // 390, MD 16 and SM 8, a cell is 358 / 3 - 8 = 111.3 wide; three cells and two gaps of 12 make
  // 358 again.
  const width = (screen.width - 2 * Spacing.MD) / 3 - Spacing.SM;
  const { productPosts = [], load } = useGetProductPosts(product.accountProductId);
  return (
    <GroupsPanel
      load={load}
      title={t('Shop:productDetailsScreen.posts', { count: productPosts.length })}
      addButton={t('Shop:productDetailsScreen.addToPost')}
      onAdd={() => ShopBottomSheetStore.getState().navigate({ type: 'addToPost', products: [product] })}
    >
      <View style={styles.grid}>
        {productPosts.map(({ id, title, ugcContent }) => (
          <View key={id} style={{ width }}>
            <UgcCard thumbnailSrc={ugcContent?.[0]?.thumbnailSrc} width={width} />
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </View>
        ))}
      </View>
    </GroupsPanel>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // The gaps take what three cells leave of the width.
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 1.5 * Spacing.SM, rowGap: Spacing.MD },
  title: { ...ThemedFonts.Micro, marginTop: Spacing.XS, textAlign: 'center' },
});
