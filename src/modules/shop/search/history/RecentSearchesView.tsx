/*
 * Shows the whole search history as a screen of its own. useRecentSearches loads the stored list
 * and follows it, so a row that removes itself from the store disappears here without a callback.
 * The header offers to clear the list while it has entries, and NoSearchHistory takes its place
 * once it is empty.
 */
import { StackActions } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListFrame, type ScreenProps } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopSearchHistoryStore } from '../ShopSearchHistoryStore';
import { NoSearchHistory } from './NoSearchHistory';
import { SearchHistoryListItem } from './SearchHistoryListItem';
import { useClearAllButton } from './useClearAllButton';
import { useRecentSearches } from './useSearchHistory';

/**
 * Taken from the store once, when the module loads. The reset function thus keeps one identity,
 * and the effect in useClearAllButton, which depends on it, doesn't run again for each render.
 */
const { addRecentSearch, resetRecentSearches } = ShopSearchHistoryStore.getState();

/** All recent searches. A press repeats one on the search screen. */
export default function RecentSearchesView({ navigation }: ScreenProps<typeof RootRoutes.ShopRecentSearches>) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const searches = useRecentSearches();
  useClearAllButton(searches.length > 0, resetRecentSearches);

  function search(searchText: string) {
    addRecentSearch(searchText);
    // popTo returns to the search screen already in the stack and hands it the text, where a push
    // would put a second one on top.
    navigation.dispatch(StackActions.popTo(RootRoutes.ShopSearchScreen, { searchText }));
  }

  return (
    <View style={styles.screen}>
      <ListFrame
        data={searches}
        keyExtractor={(text) => text}
        renderItem={({ item }) => <SearchHistoryListItem title={item} onPress={search} />}
        ListEmptyComponent={<NoSearchHistory />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });
