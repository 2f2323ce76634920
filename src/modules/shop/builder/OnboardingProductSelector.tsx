/*
 * Searches the products of the picked retailers and shows them as cards to pick from. The query is
 * local, the retailers come from the previous step's store, and the selection lives in the product
 * store, which decides whether the creator can go on. Results are converted to shop products
 * before they reach the cards.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, NoResults, ScreenFrame, SearchInput, SectionFrame } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { ProductGridLoader } from '../catalogue/lists/ProductGridLoader';
import { ProductListItem } from '../catalogue/sections/ProductListItem';
import { toShopProducts } from '../products/shopProduct';
import { useSearchCommerceProducts } from '../search/useSearchCommerceProducts';
import type { AddMode } from '../shared/AddMode';
import { useProductSelectorStore } from '../stores/ProductSelectorStore';
import { useLingering } from '../useLingering';
import { GuidedBuilderFooter, type BuilderStepProps } from './GuidedBuilderFooter';
import { GuidedBuilderTitle } from './GuidedBuilderTitle';
import { OnboardingVendorSelectionStore } from './OnboardingVendorSelectionStore';

/** With it, a press on a card picks the product. */
const addMode: AddMode = { type: 'collection', isPost: false };

/** The creator picks products of the retailers. */
export function OnboardingProductSelector({ onNext, progress }: BuilderStepProps) {
  const { t } = useTranslation();
  const [query, setQuery] = useState('');
  // Read without subscribing: the tiles that change the retailers belong to the previous step,
  // which isn't mounted together with this one.
  const { vendorIds } = OnboardingVendorSelectionStore.getState();
  // The store's list is readonly, so the search gets a copy of its own.
  const { products, load } = useSearchCommerceProducts({
    filters: { query, vendors: [...vendorIds] },
    pageSize: 10,
    blendResults: true,
  });
  // The memo keeps the same array until the results change. Missing products stay undefined rather
  // than becoming an empty array, because the two look different below: undefined draws the
  // loader, an empty array the text for no results.
  const found = useLingering(useMemo(() => products && toShopProducts(products), [products]));
  const selectedProducts = useProductSelectorStore((state) => state.selectedProducts);

  // Reports the selection, and also the search if the field still holds one. With a query that has
  // 8 products loaded, productsReturned is 8, however many were picked; with no results yet it is
  // 0. A query that was cleared before the press isn't reported.
  function finish() {
    EventTracking.trackEvent('GuidedShopBuildingSelectionMade', {
      screenName: 'Products',
      selectionList: selectedProducts.map(({ id }) => id),
    });
    if (query !== '') {
      EventTracking.trackEvent('GuidedShopBuildingSearch', {
        searchQuery: query,
        productsReturned: found?.length ?? 0,
      });
    }
    onNext();
  }

  // In the frame, isLoading comes after the spread and overrides the search's own value, so
  // waiting is shown by the grid loader among the children instead. An empty result is still
  // truthy: it draws an empty grid, then the text below it.
  return (
    <ScreenFrame
      hasFooterDivider
      contentContainerStyle={styles.content}
      footer={
        <GuidedBuilderFooter progress={progress}>
          <Button
            type="primaryAlt"
            fullWidth
            title={t('Shop:onboarding.guidedBuilder.productSelector.buttonTitle')}
            disabled={selectedProducts.length === 0}
            onPress={finish}
          />
        </GuidedBuilderFooter>
      }
    >
      <View style={styles.head}>
        <GuidedBuilderTitle
          title={t('Shop:onboarding.guidedBuilder.productSelector.title')}
          subtitle={t('Shop:onboarding.guidedBuilder.productSelector.subtitle')}
        />
        <SearchInput value={query} onChange={setQuery} placeholder={t('Shop:catalog.searchProducts')} />
      </View>
      <SectionFrame {...load} isLoading={false}>
        {found ? (
          <View style={styles.cards}>
            {found.map((product) => (
              <ProductListItem key={product.id} product={product} addMode={addMode} />
            ))}
          </View>
        ) : (
          <ProductGridLoader />
        )}
        {found?.length === 0 && <NoResults title={t('Shop:catalog.noSearchResultsTitle')} subTitle="" />}
      </SectionFrame>
    </ScreenFrame>
  );
}

/**
 * With flexGrow the content fills the screen when it is short and can still grow past it and
 * scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  head: { paddingHorizontal: Spacing.MD },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.MD, padding: Spacing.MD },
});
