/*
 * Stacks recent searches, top retailers and recently viewed products in one scroll view. Each
 * section fetches its own data and renders nothing while it has none, so no empty state is needed
 * here. The memo skips renders of the parent as long as onSearch keeps its identity, so callers
 * should pass a stable function.
 */
import { memo } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { keyboardDismissMode } from '@/platform/keyboard';
import { Spacing } from '@/theme/Sizes';
import { RecentlyViewed } from './RecentlyViewed';
import { RecentSearches } from './RecentSearches';
import { TopRetailers } from './TopRetailers';

/** What the search screen offers before a search. */
export const SearchSuggestions = memo(function SearchSuggestions({ onSearch }: { onSearch: (text: string) => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      contentContainerStyle={{ paddingBottom: bottom + Spacing.MD }}
    >
      <RecentSearches onSearch={onSearch} />
      <TopRetailers />
      <RecentlyViewed />
    </ScrollView>
  );
});
