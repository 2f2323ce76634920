/*
 * Keeps the typed text and decides on each render what it means. Text that validates as a URL goes
 * to the lookup, and its result fills the body; other text is handed as the query to the selected
 * tab. The tabs on offer depend on a flag and on the creator's products, so the open tab is
 * derived from the stored id and the current list together.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchInput, SectionFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useProducts } from '../../products/useProducts';
import type { AddMode } from '../../shared/AddMode';
import { TopTabNavigation } from '../../TopTabNavigation';
import { AddUrlProductContainer } from '../byUrl/AddUrlProductContainer';
import { useGetExactAndSimilarProducts } from '../byUrl/useGetExactAndSimilarProducts';
import { validateUrl } from '../byUrl/validateUrl';
import { addProductsTabs } from './addProductsTabs';

/** One search field for the catalogue and the creator's own products. A URL in it takes the place of both. */
export function AddProductsNavigator({ addMode }: { addMode: AddMode }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const [query, setQuery] = useState('');
  const url = validateUrl(query);
  // Called without a URL too, because hooks must run in the same order on every render.
  const lookup = useGetExactAndSimilarProducts(url);

  const { products, load } = useProducts();
  // The keys are the tab ids, which the filter below looks up. While the products load without a
  // failure and none are there yet, `myProducts` is false and its tab stays hidden.
  const isOffered = {
    explore: useFlag('mobile_store_enabled'),
    // If they can't be loaded, their tab says so.
    myProducts: load.hasFailed || Boolean(products?.length),
  };
  const tabs = addProductsTabs.filter(({ id }) => isOffered[id]);
  // The initial value is taken on the first render, perhaps before the products are there. With
  // the catalogue off, `tabs` is then empty and this starts as undefined.
  const [selectedId, setSelectedId] = useState(tabs[0]?.id);
  // Falls back to the first tab when the stored id is undefined or its tab is no longer offered,
  // so a tab that arrives late opens by itself.
  const selectedTab = tabs.find(({ id }) => id === selectedId) ?? tabs[0];

  function select({ id, label }: (typeof addProductsTabs)[number]) {
    const title = t(label);
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'tabButton',
      interactionFeatures: { title, screen: 'Corvessa.AddProduct', eventTitle: `${title}AddProductTabPressed` },
    });
    setSelectedId(id);
  }

  function renderBody() {
    // Tested before the tabs, so a URL can be looked up even when no tab is offered.
    if (url) return <AddUrlProductContainer lookup={lookup} addMode={addMode} />;
    if (!selectedTab) {
      return (
        <SectionFrame isLoading={load.isLoading}>
          <Text style={styles.noProducts}>{t('Shop:add.product.noProducts')}</Text>
        </SectionFrame>
      );
    }
    return (
      <>
        <TopTabNavigation tabs={tabs} selectedTab={selectedTab} onPress={select} containerStyle={styles.tabs} />
        <selectedTab.component addMode={addMode} query={query} />
      </>
    );
  }

  return (
    <View style={styles.area}>
      <SearchInput
        value={query}
        onChange={setQuery}
        placeholder={t('Shop:add.product.addProductsSearchPlaceholder')}
        containerStyle={styles.search}
      />
      {renderBody()}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  area: { flex: 1 },
  search: { margin: Spacing.MD, marginBottom: Spacing.SM },
  tabs: { paddingHorizontal: Spacing.MD, borderBottomWidth: 1, borderColor: ThemedColors.divider },
  noProducts: {
    ...ThemedFonts.P1,
    marginVertical: Spacing.XXL,
    marginHorizontal: Spacing.L,
    color: ThemedColors.textSecondary,
    textAlign: 'center',
  },
});
