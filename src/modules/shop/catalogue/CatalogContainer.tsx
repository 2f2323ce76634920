import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Hideable, SearchInput } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { SearchResults } from '../search/results/SearchResults';
import type { AddMode } from '../shared/AddMode';
import { CatalogueSections } from './CatalogueSections';
import { CommissionBonusCard } from './CommissionBonusCard';
import { SearchScreenButton } from './SearchScreenButton';

type Props = {
  addMode?: AddMode;
  /** What is typed into the search field of the screen around it. Without it the catalogue has a search bar of its own. */
  query?: string;
  /** The search bar opens the search screen. */
  enableSearchScreenNavigation?: boolean;
};

/** The catalogue: its sections, or the results of a search. */
export function CatalogContainer({ addMode, query: outerQuery, enableSearchScreenNavigation = false }: Props) {
  const { t } = useTranslation();
  const [ownQuery, setOwnQuery] = useState('');
  const query = outerQuery ?? ownQuery;
  return (
    <View style={styles.catalogue}>
      <CommissionBonusCard />
      {outerQuery === undefined && (
        <View style={styles.searchBar}>
          {enableSearchScreenNavigation ? (
            <SearchScreenButton />
          ) : (
            <SearchInput
              focusOnMount
              value={ownQuery}
              onChange={setOwnQuery}
              placeholder={t('Shop:catalog.searchMillionsOfProducts')}
            />
          )}
        </View>
      )}
      <View style={styles.body}>
        {query !== '' && <SearchResults query={query} addMode={addMode} />}
        {/* After a search, the user goes on from the same place. */}
        <Hideable isHidden={query !== ''}>
          <CatalogueSections addMode={addMode} />
        </Hideable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  catalogue: { flex: 1 },
  body: { flex: 1 },
  searchBar: { padding: Spacing.MD, paddingBottom: Spacing.SM },
});
