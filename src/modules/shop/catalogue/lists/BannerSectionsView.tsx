/*
 * Shows a banner as the header of a list whose rows are the product sets of the layout it leads
 * to. That layout arrives in pages and may hold other kinds of section, which are filtered out, so
 * pages are fetched until a first set turns up. After that, the list asks for more by itself.
 * While there is no set, the empty list shows a spinner or the section frame with its error and
 * retry.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, ListFrame, SectionFrame, useAllPages, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CatalogBanner } from '../sections/CatalogBanner';
import { ProductsCarousel } from '../sections/ProductsCarousel';
import { useCommerceCatalogLayout } from '../useCommerceCatalogLayout';
import { CatalogueScreenFrame } from './CatalogueScreenFrame';

/** A banner with the sets of products that it leads to. */
export default function BannerSectionsView({ route }: ScreenProps<typeof RootRoutes.ShopCatalogBannerList>) {
  const { section: banner, addMode } = route.params;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { sections, load, onNextPage, endCursor } = useCommerceCatalogLayout(banner.nextLayout ?? undefined);
  // Keeps the same array until the sections change. It is empty before the first page too, so
  // `isNeeded` below is true from the first render.
  const sets = useMemo(
    () => (sections ?? []).filter((section) => section.__typename === 'CommerceCatalogLayoutProductsSection'),
    [sections],
  );
  // The first pages may have none, and a list without rows loads no further ones.
  const firstSet = useAllPages({ onNextPage, endCursor, isNeeded: sets.length === 0 });
  // Before the first page `sections` is undefined, and the layout's own load counts. Afterwards
  // the search for a first set does: a page with two vendor sections gives a defined `sections`
  // but no sets, and the spinner then follows `firstSet`.
  const { isLoading, hasFailed, onRetry } = sections ? firstSet : load;
  return (
    <CatalogueScreenFrame addMode={addMode}>
      <ListFrame
        data={sets}
        keyExtractor={({ id }) => id}
        // No cell is recycled for another set, which would start scrolled sideways.
        getItemType={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.set}>
            <ProductsCarousel section={item} addMode={addMode} isTemplate />
          </View>
        )}
        ItemSeparatorComponent={Divider}
        ListHeaderComponent={<CatalogBanner section={banner} />}
        ListEmptyComponent={
          isLoading ? (
            <ActivityIndicator aria-label={t('Global:loading')} style={styles.spinner} />
          ) : (
            <SectionFrame hasFailed={hasFailed} errorText={t('Shop:error.subTitle')} onRetry={onRetry} />
          )
        }
        onRefresh={load.refresh}
        onNextPage={onNextPage}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </CatalogueScreenFrame>
  );
}

/**
 * Defined outside the view, because an inline component would be a new type at each render and its
 * separators would be remounted.
 */
const Divider = () => <View style={useThemedStyleSheet(themedStyles).divider} />;

const themedStyles = ThemedStyleSheet.create({
  set: { paddingVertical: Spacing.SMD },
  divider: { height: 1, marginHorizontal: Spacing.MD, backgroundColor: ThemedColors.divider },
  spinner: { padding: Spacing.XL },
});
