/*
 * Shows the options as radio rows in a card over a dimmed backdrop. Choosing a row closes the
 * dialog and reports its value at once, while the backdrop and the back action just close it. The
 * checked row follows the `value` prop, so there is no draft to discard. One fixed row height ties
 * together the row style, the decision whether the list scrolls and the list's layout, which lets
 * it open near the selection.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet, Text, useWindowDimensions, View, type HostInstance } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useInitialFocus } from '@/platform/focus';
import { noFocusRing } from '@/platform/focusRing';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { ModalLayer } from '../layers/ModalLayer';
import { PressableHighlight } from '../PressableHighlight';
import { raisedEdge } from '../raisedEdge';
import type { Choice, ChoicePickerProps } from './choices';

export function ChoiceDialog({ isOpen, onClose, ...list }: ChoicePickerProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const { t } = useTranslation();
  // The card takes at most 70% of the window. In a window 800 high that is 560, so 10 rows (520)
  // count as fitting and 11 rows (572) as scrolling.
  const maxHeight = useWindowDimensions().height * 0.7;
  // This must stay below the hooks, which React requires in the same order on each render.
  // Returning null unmounts the list, so it opens at the current selection next time instead of
  // where it was last scrolled to.
  if (!isOpen) return null;
  return (
    <ModalLayer onBack={onClose}>
      <View style={styles.backdrop}>
        <Pressable tabIndex={-1} aria-label={t('Global:close')} onPress={onClose} style={staticStyles.area} />
        <View
          role="dialog"
          aria-label={list.title || list['aria-label']}
          accessibilityViewIsModal
          style={[styles.card, { maxHeight }]}
        >
          <ChoiceList {...list} isScrollable={list.options.length * rowHeight > maxHeight} onClose={onClose} />
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Rows must keep exactly this height, because the list computes their offsets from it without
 * measuring. It is declared after its first use, which works because the component reads it only
 * when rendering.
 */
const rowHeight = 52;

function ChoiceList({
  options,
  value,
  'aria-label': ariaLabel,
  onChoose,
  onClose,
  testID,
  isScrollable,
}: Omit<ChoicePickerProps, 'isOpen'> & { isScrollable: boolean }) {
  // Is -1 if no option matches. Then no row is checked, and the list starts at the top. With index
  // 5 in a scrolling list, it starts at row 4, at an offset of 208. Option values must be unique,
  // since they are also the row keys.
  const selectedIndex = options.findIndex((option) => option.value === value);

  function choose(option: Choice) {
    // Closing first gives the caller's `onChoose` the last word: if it opens something else, the
    // close can't undo that. Pressing the row that is already selected reports its value too.
    onClose();
    onChoose(option.value);
  }

  return (
    <FlatList
      role="radiogroup"
      aria-label={ariaLabel}
      data={options}
      // Start one row above the selection to show that there are more. Only if the list scrolls: otherwise the skipped
      // rows would never render.
      initialScrollIndex={isScrollable ? Math.max(0, selectedIndex - 1) : 0}
      getItemLayout={(_options, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      keyExtractor={(option) => option.value}
      renderItem={({ item, index }) => (
        <ChoiceRow option={item} isSelected={index === selectedIndex} onPress={choose} />
      )}
      testID={testID}
    />
  );
}

/**
 * The row passes its option back, so the list can hand the same function to all rows.
 */
type RowProps = { option: Choice; isSelected: boolean; onPress: (option: Choice) => void };

function ChoiceRow({ option, isSelected, onPress }: RowProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const row = useRef<HostInstance>(null);
  // Hooks can't be called conditionally, so each row calls this one, and the flag singles out the
  // selected row.
  useInitialFocus(row, isSelected);
  return (
    <PressableHighlight
      ref={row}
      role="radio"
      aria-checked={isSelected}
      onPress={() => onPress(option)}
      style={styles.row}
    >
      <Text numberOfLines={2} maxFontSizeMultiplier={maxFixedFontScale} style={styles.text}>
        {option.label}
      </Text>
      {isSelected && <Icon name="check" size={20} color={ThemedColors.iconLinkEditorActive} />}
    </PressableHighlight>
  );
}

/**
 * Covers the whole backdrop without taking part in its centring. The card comes later in the tree
 * and lies on top, so presses on it don't close the dialog.
 */
const staticStyles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, ...noFocusRing } });

/**
 * The card clips its rows to the rounded corners. The text shrinks, so a long label wraps instead
 * of pushing the check mark out, and its two lines of 20 take 40 of the row's 52 points at the
 * normal font size.
 */
const themedStyles = ThemedStyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.L,
    backgroundColor: Colors.BlackTransparent50,
  },
  card: {
    width: '100%',
    maxWidth: 400,
    ...raisedEdge,
    overflow: 'hidden',
    paddingVertical: Spacing.SM,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.SM,
    height: rowHeight,
    paddingHorizontal: Spacing.L,
  },
  text: { ...ThemedFonts.P1, flexShrink: 1, lineHeight: 20 },
});
