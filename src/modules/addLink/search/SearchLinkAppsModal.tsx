/*
 * Shows a search field and its matches in a bottom sheet, and adds the chosen one. Typing sets the
 * term, the search hook returns the matches for it, and the rows, the no-results text and the ids
 * sent to analytics all come from that one array. Visibility belongs to the parent: add and close
 * both end by asking it to hide the sheet.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import {
  BottomSheet,
  BottomSheetScrollView,
  Haptics,
  ModalHeader,
  NoResults,
  SearchInput,
  useSheetRef,
} from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LinkTypeCategory, LinkTypeItem } from '../catalogue/categories';
import type { AddNewLink } from '../useAddLinkAndClose';
import { useAddNewLink } from '../useAddNewLink';
import { LinkAppSearchEvents } from './LinkAppSearchEvents';
import { SearchResult } from './SearchResult';
import { useLinkAppSearch } from './useLinkAppSearch';

type Props = {
  linkCategories: readonly LinkTypeCategory[];
  addNewLink: AddNewLink;
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
};

/**
 * Kept outside the component so that the sheet gets the same array on each render.
 */
const snapPoints = ['98%'] as const;

/** The search sheet. It stays mounted while closed, and so keeps its term. */
export function SearchLinkAppsModal({ linkCategories, addNewLink, modalVisible, setModalVisible }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const sheet = useSheetRef(modalVisible);
  const [searchTerm, setSearchTerm] = useState('');
  // An app listed in two categories gives two records, so an id can occur twice here. The row keys
  // append the index to stay unique.
  const searchResults = useLinkAppSearch(linkCategories, searchTerm);
  const { addNewLinkForUser } = useAddNewLink(addNewLink);
  // Follows the order of the rows, so events show which matches were offered and in what order.
  const resultIds = searchResults.map(({ linkTypeId }) => linkTypeId);
  const title = t('SearchLinkAppsModalScreen:searchTitle');

  useEffect(() => LinkAppSearchEvents.searchLinkAppsViewed(), []);

  // The index counts from 0 over the results shown, so the third match is added with position 2.
  // The source 'search' tells analytics that it didn't come from a tile. The ids and term are
  // those of the render that was pressed, and so match what the user saw.
  function add({ linkType, linkTypeId }: LinkTypeItem, index: number) {
    Haptics.light();
    addNewLinkForUser(linkType, linkTypeId, 'search', index);
    LinkAppSearchEvents.searchViewAddLink(linkTypeId, resultIds, searchTerm);
    setModalVisible(false);
  }

  // Serves both the header's button and the sheet's onDismiss. A dismissal by gesture arrives
  // while modalVisible is still true, so it passes the check, is reported once and updates the
  // parent.
  function close() {
    // The sheet also reports the dismissal that follows an add or its close button.
    if (!modalVisible) return;
    LinkAppSearchEvents.searchViewClosed(resultIds, searchTerm);
    setModalVisible(false);
  }

  return (
    <BottomSheet ref={sheet} snapPoints={snapPoints} isScrollable={false} onDismiss={close} aria-label={title}>
      <ModalHeader
        title={title}
        closeButtonType="close"
        onPress={close}
        isDragHandleVisible={false}
        headerStyles={styles.header}
      />
      <SearchInput
        value={searchTerm}
        onChange={setSearchTerm}
        onFocus={LinkAppSearchEvents.searchLinkAppsSearchBarFocus}
        containerStyle={styles.field}
      />
      <BottomSheetScrollView contentContainerStyle={styles.results}>
        {searchTerm.trim() !== '' && searchResults.length === 0 && (
          <NoResults
            title={t('SearchLinkAppsModalScreen:emptySearchTitle', { searchTerm })}
            subTitle={t('SearchLinkAppsModalScreen:emptySearchDescription')}
            subTitleStyle={styles.hint}
          />
        )}
        {searchResults.map((item, index) => (
          <SearchResult
            key={`${item.linkTypeId}-${index}`}
            item={item}
            hasDivider={index > 0}
            onAdd={() => add(item, index)}
          />
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const themedStyles = ThemedStyleSheet.create({
  header: { paddingTop: Spacing.SM, borderBottomWidth: 0 },
  field: { marginHorizontal: Spacing.MD, marginBottom: Spacing.SM },
  results: { paddingHorizontal: Spacing.MD },
  hint: { color: ThemedColors.textSecondary },
});
