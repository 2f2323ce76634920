import { useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchBarInput, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { RecentlyViewed } from './history/RecentlyViewed';
import { RecentSearches } from './history/RecentSearches';
import { TopRetailers } from './history/TopRetailers';
import { SearchResults } from './results/SearchResults';
import { useProductSearch } from './useProductSearch';

/** Searches the catalogue. Until then it offers what the user has searched for and looked at before. */
export default function ShopSearchView({ route, navigation }: ScreenProps<typeof RootRoutes.ShopSearchScreen>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { text, hasResults, type, submit, show } = useProductSearch();

  const searchText = route.params?.searchText;
  const showRequested = useEffectEvent((requested: string) => {
    show(requested);
    // Cleared, so that the same text can be requested again.
    navigation.setParams({ searchText: undefined });
  });
  useLayoutEffect(() => {
    if (searchText) showRequested(searchText);
  }, [searchText]);

  return (
    <View style={styles.screen}>
      <SearchBarInput
        // Without results the user is about to type, and with them the keyboard would cover them.
        focusOnMount={!hasResults}
        searchQuery={text}
        onChangeText={type}
        onSubmitEditing={submit}
        placeholder={t('Shop:catalog.searchMillionsOfProducts')}
        containerStyle={styles.field}
      />
      {hasResults ? (
        <SearchResults query={text} />
      ) : (
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingBottom: bottom + Spacing.MD }}
        >
          <RecentSearches onSearch={show} />
          <TopRetailers />
          <RecentlyViewed />
        </ScrollView>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  field: { marginHorizontal: Spacing.MD, marginBottom: Spacing.SM },
});
