/*
 * Draws a search button together with the sheet it opens, and owns the state that says whether the
 * sheet is visible. A press sets it to true; the sheet receives the setter and puts it back to
 * false after an add or a close. The catalogue and the add function are passed on to the sheet
 * unchanged.
 */
import { useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LinkTypeCategory } from '../catalogue/categories';
import type { AddNewLink } from '../useAddLinkAndClose';
import { LinkAppSearchEvents } from './LinkAppSearchEvents';
import { SearchLinkAppsModal } from './SearchLinkAppsModal';

type Props = {
  addNewLink: AddNewLink;
  categorizedLinkTypes: readonly LinkTypeCategory[];
  /** Overrides the button's size and round border. */
  borderStyle?: StyleProp<ViewStyle>;
};

/** The button that opens the catalogue's search, and its sheet. */
export function LinkAppSearchIcon({ addNewLink, categorizedLinkTypes, borderStyle }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Hides just the button. The sheet is rendered either way, so it keeps its state if the flag
  // changes.
  const isEnabled = useFlag('feature_link_app_search_mobile');
  const [modalVisible, setModalVisible] = useState(false);

  // The press is reported here, once per opening, because this is the one place that sets the
  // state to true.
  function openSearch() {
    LinkAppSearchEvents.searchLinkAppsOpen();
    setModalVisible(true);
  }

  return (
    <>
      {isEnabled && (
        <TouchableOpacity
          role="button"
          aria-label={t('SearchLinkAppsModalScreen:searchTitle')}
          {...hitSlopProps(20)}
          onPress={openSearch}
          style={[styles.button, borderStyle]}
        >
          <Icon name="search" size={20} />
        </TouchableOpacity>
      )}
      <SearchLinkAppsModal
        linkCategories={categorizedLinkTypes}
        addNewLink={addNewLink}
        modalVisible={modalVisible}
        setModalVisible={setModalVisible}
      />
    </>
  );
}

/**
 * The caller's borderStyle comes later in the style array and so wins field by field: { width: 40
 * } makes the button 40 wide and leaves it 48 high.
 */
const themedStyles = ThemedStyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: BorderRadiuses.ML,
    borderWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
  },
});
