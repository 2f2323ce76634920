/*
 * One row with two press targets side by side: the text hands its title back to the parent, and
 * the cross removes that title from the history store. The row holds no state of its own; it
 * disappears because the lists that show it subscribe to the store.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Icon, PressableHighlight } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopSearchHistoryStore } from '../ShopSearchHistoryStore';

/**
 * title is both the text shown and the identity of the entry: onPress and removeRecentSearch
 * receive it unchanged.
 */
type Props = { title: string; onPress: (title: string) => void };

/** A search of the past, to repeat or to remove. */
export function SearchHistoryListItem({ title, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);

  function search() {
    Haptics.light();
    onPress(title);
  }

  // Acts at once, whereas clearing the whole list asks first.
  function remove() {
    Haptics.light();
    ShopSearchHistoryStore.getState().removeRecentSearch(title);
  }

  return (
    <View style={styles.row}>
      <PressableHighlight onPress={search} style={styles.search}>
        <View style={styles.icon}>
          <Icon name="clock" size={16} />
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </PressableHighlight>
      <PressableHighlight
        aria-label={t('Global:deleteSomething', { deleteText: title })}
        onPress={remove}
        style={styles.remove}
      >
        <Icon name="close" size={16} color={ThemedColors.iconInactive} />
      </PressableHighlight>
    </View>
  );
}

/**
 * The search part takes the width that the remove part leaves, and its minimum height of 48
 * carries over to the remove part, because a row stretches its children by default. The flex of
 * the title makes a long search end in an ellipsis before it can push the cross aside.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row' },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    minHeight: 48,
    paddingLeft: Spacing.MD,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  title: { ...ThemedFonts.P1, flex: 1 },
  /** Its icon lines up with the screen's other contents. */
  remove: { alignItems: 'center', justifyContent: 'center', width: 48 },
});
