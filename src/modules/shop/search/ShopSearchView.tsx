import { useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchInput, usePressHoldOnChange, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SearchSuggestions } from './history/SearchSuggestions';
import { SearchResults } from './results/SearchResults';
import { useProductSearch } from './useProductSearch';

/** Searches the catalogue. Until then it offers what the user has searched for and looked at before. */
export default function ShopSearchView({ route, navigation }: ScreenProps<typeof RootRoutes.ShopSearchScreen>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { text, hasResults, type, submit, show } = useProductSearch();
  usePressHoldOnChange(hasResults);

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
      <SearchInput
        // Without results the user is about to type, and with them the keyboard would cover them.
        focusOnMount={!hasResults && !searchText}
        value={text}
        onChange={type}
        onSubmitEditing={submit}
        placeholder={t('Shop:catalog.searchMillionsOfProducts')}
        containerStyle={styles.field}
      />
      {hasResults ? <SearchResults query={text} /> : <SearchSuggestions onSearch={show} />}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  field: { marginHorizontal: Spacing.MD, marginBottom: Spacing.SM },
});
