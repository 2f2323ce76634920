/*
 * Shows the start of the stored search history: a title that leads to the full list, then up to
 * eight rows. A press on a row goes to onSearch, while removal happens inside the row through the
 * store, after which this section renders again with the shorter list.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { usePressHoldOnChange } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { CatalogTitleSection } from '../../catalogue/sections/CatalogTitleSection';
import { SearchHistoryListItem } from './SearchHistoryListItem';
import { useRecentSearches } from './useSearchHistory';

const MOST_SHOWN = 8;

export function RecentSearches({ onSearch }: { onSearch: (text: string) => void }) {
  const { t } = useTranslation();
  const searches = useRecentSearches();
  // Stands before the early return, since hooks have to run in the same order on each render, also
  // when the list is empty.
  usePressHoldOnChange(searches.length);
  if (searches.length === 0) return null;
  return (
    <View style={styles.section}>
      <CatalogTitleSection
        title={t('Shop:shopSearchScreen.recentSearches')}
        onPress={() => navigateTo(RootRoutes.ShopRecentSearches)}
      />
      {searches.slice(0, MOST_SHOWN).map((text) => (
        <Animated.View key={text} layout={LinearTransition}>
          <SearchHistoryListItem title={text} onPress={onSearch} />
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingVertical: Spacing.SMD } });
