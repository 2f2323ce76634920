/*
 * Shows a header with a back button above the list of archived links. `useLinks` supplies the
 * links, `useLinkListFrame` turns its state into loading, error and paging props, and `ListFrame`
 * draws the rows. `EntranceContext` tells everything below it whether the entrance is still
 * running, until the list's `onLoad` ends it. The header button and the system's back action both
 * leave through `goBack`.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import {
  BackButton,
  closeOpenRow,
  EnteringRow,
  EntranceContext,
  ListFrame,
  useEntrance,
  useSubPage,
} from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { keyOfLink } from '../reordering/dropRequest';
import type { Link } from '../shared/Link';
import { useLinks } from '../shared/loading/useLinks';
import { SwipeButtons } from '../shared/rows/SwipeButtons';
import { EmptyArchiveListComponent } from './EmptyArchiveListComponent';
import { useLinkListFrame } from './useLinkListFrame';

/** Lists the archived links, in place of the active ones. */
export function ArchiveLinkView({ onBackPress }: { onBackPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const list = useLinks({ status: LinkStatus.Archived });
  // `true` starts a refetch on mount and keeps the loader up until it settles, so active links
  // left in the shared cached list don't appear here.
  const frame = useLinkListFrame(list, true);
  const entrance = useEntrance();

  // The open row is tracked outside this component, so it has to be closed before the parent swaps
  // this view for the active links.
  function goBack() {
    closeOpenRow();
    onBackPress();
  }

  // The archive isn't a route, so without this Android's back button would leave the app.
  useSubPage(goBack, useIsFocused());

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <BackButton onPress={goBack} />
        <Text role="heading" style={styles.title}>
          {t('LinkEditor:archive')}
        </Text>
      </View>
      <EntranceContext value={entrance.isRunning}>
        <ListFrame
          {...frame}
          data={list.links}
          keyExtractor={keyOfLink}
          renderItem={renderRow}
          onLoad={entrance.end}
          ListEmptyComponent={<EmptyArchiveListComponent />}
        />
      </EntranceContext>
    </View>
  );
}

/**
 * Defined outside the component, so the list gets the same function on each render. The index goes
 * to `EnteringRow`, which wraps the row for its entrance.
 */
const renderRow = ({ item, index }: { item: Link; index: number }) => (
  <EnteringRow index={index}>
    <View style={rowStyles.row}>
      <SwipeButtons item={item} />
    </View>
  </EnteringRow>
);

/**
 * The space between rows is padding inside each row, so it counts towards the row's own height.
 */
const rowStyles = StyleSheet.create({ row: { paddingHorizontal: Spacing.MD, paddingBottom: Spacing.SM } });

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  header: { flexDirection: 'row', alignItems: 'center', padding: Spacing.MD, paddingTop: Spacing.SM },
  // The margin offsets the back button's width, to centre the title on the screen.
  title: { ...ThemedFonts.SubH1, flex: 1, marginRight: 24, textAlign: 'center' },
});
