/*
 * Shows a category's link types as a sideways scrolling row and decides what a tap does. An
 * ordinary tile adds its link through `useAddNewLink`, which wraps the screen's `addNewLink`; a
 * group tile opens the marketplace and adds nothing.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Haptics } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import type { AddNewLink } from '../useAddLinkAndClose';
import { useAddNewLink } from '../useAddNewLink';
import { openMarketplace } from './BrowseMarketPlaceButton';
import type { LinkTypeItem } from './categories';
import { LinkTypeTile } from './LinkTypeTile';

type Props = {
  addNewLink: AddNewLink;
  data: readonly LinkTypeItem[];
  /** The category's title. */
  category: string;
};

/** One category's row of tiles. */
export function LinkGroupSlider({ addNewLink, data, category }: Props) {
  const { addNewLinkForUser } = useAddNewLink(addNewLink);

  // `index` counts from 0 within this row and is passed on with the category's title as the place
  // the link was chosen from.
  function choose({ isGroup, linkType, linkTypeId }: LinkTypeItem, index: number) {
    Haptics.light();
    if (isGroup) openMarketplace();
    else addNewLinkForUser(linkType, linkTypeId, category, index);
  }

  // The key includes the index, so two items with the same title in a row don't clash.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // Each scroll view needs this, or the first tap on a tile only closes the keyboard.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {data.map((item, index) => (
        <LinkTypeTile key={`${item.title}-${index}`} item={item} onPress={() => choose(item, index)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: Spacing.SMD, paddingHorizontal: Spacing.MD } });
