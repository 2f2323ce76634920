/*
 * Lays out the catalogue as one section per category, each with a heading and a `LinkGroupSlider`.
 * `addNewLink` is passed down unchanged, and the category's title goes along so that an added link
 * can be traced to its row. In one variant of the search experiment the search button sits here
 * instead of in the screen's header.
 */
import { Text, View } from 'react-native';
import { useUserExperiment } from '@/core/flags/useConfig';
import { SearchLinkEntryPointVariants } from '@/core/flags/variants';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinkAppSearchIcon } from '../search/LinkAppSearchIcon';
import type { AddNewLink } from '../useAddLinkAndClose';
import type { LinkTypeCategory } from './categories';
import { LinkGroupSlider } from './LinkGroupSlider';

type Props = { addNewLink: AddNewLink; categorisedLinksTypes: readonly LinkTypeCategory[] };

/** The catalogue: a title and a row of tiles for each category. */
export function LinkGroupSection({ addNewLink, categorisedLinksTypes }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { variant } = useUserExperiment('search_link_apps_entry_point');
  // The button is drawn with the first category, so an empty catalogue has none. It gets all
  // categories, not just the one it stands beside.
  const hasSearch = variant === SearchLinkEntryPointVariants.SHARE_CONTENT_HEADER;
  // The index stands in as the key for a category whose id is empty; several of those would
  // otherwise share a key.
  return (
    <View testID="new-link-group-section" style={styles.sections}>
      {categorisedLinksTypes.map(({ category, linkTypes }, index) => (
        <View key={category.categoryId || index} style={styles.section}>
          <View style={styles.titleRow}>
            <Text role="heading" style={styles.title}>
              {category.title}
            </Text>
            {hasSearch && index === 0 && (
              <LinkAppSearchIcon addNewLink={addNewLink} categorizedLinkTypes={categorisedLinksTypes} />
            )}
          </View>
          <LinkGroupSlider addNewLink={addNewLink} data={linkTypes} category={category.title} />
        </View>
      ))}
    </View>
  );
}

/**
 * The title takes the free width, which keeps the search button at the right edge and lets a long
 * title wrap before it.
 */
const themedStyles = ThemedStyleSheet.create({
  sections: { gap: Spacing.L, paddingVertical: Spacing.L },
  section: { gap: Spacing.SMD },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD, paddingHorizontal: Spacing.MD },
  title: { ...ThemedFonts.SubH1, flex: 1 },
});
