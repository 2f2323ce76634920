/*
 * Lists the packages from a bundled JSON file and narrows the list by a search term. Typing
 * updates the input at once, while the filter works with a deferred copy of the term. Pressing a
 * row passes the whole entry, including the text of its licence, to the reader screen, which needs
 * no lookup of its own.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ListFrame, matchesSearchTerm, NoResults, SearchInput, type ScreenProps } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LicenceRow } from './LicenceRow';
import licences from './licences.json';

/** The open-source packages that the app contains. */
export default function OpenSourceLibrariesView({ navigation }: ScreenProps<typeof RootRoutes.OpenSourceLibraries>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Applied as padding inside the list and not around it, so that rows scroll through the area at
  // the bottom edge while the last one can still be moved clear of it.
  const { bottom } = useSafeAreaInsets();
  const [searchTerm, setSearchTerm] = useState('');
  // Lets React render the keystroke first and the filtered list afterwards, so a long list doesn't
  // hold up typing.
  const term = useDeferredValue(searchTerm);
  // Looks at names alone: "Apache" finds nothing although many packages may carry that licence. An
  // entry's name is also its key in the list, so names have to be unique.
  const found = useMemo(() => licences.filter(({ name }) => matchesSearchTerm(name, term)), [term]);

  // The message for no results gets the deferred term, the one that the list was filtered by. With
  // `searchTerm` it could name a text that hasn't been searched for yet.
  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchInput label={t('Global:search')} value={searchTerm} onChange={setSearchTerm} />
      </View>
      <ListFrame
        data={found}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => (
          <LicenceRow
            name={item.name}
            licenceType={item.licenses}
            onPress={() => navigation.navigate(RootRoutes.OpenSourceLicenseReader, item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<NoResults searchTerm={term} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

function Separator() {
  const styles = useThemedStyleSheet(themedStyles);
  return <View style={styles.separator} />;
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  search: { padding: Spacing.MD },
  separator: { height: 1, backgroundColor: ThemedColors.divider },
});
