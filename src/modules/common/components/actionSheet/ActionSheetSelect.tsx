/*
 * Shows a captioned drop-down and, when it is pressed, a standard action sheet with the options in
 * a virtualised list. A press on a row stores the value here, which changes the text of the
 * drop-down, and then hands the value and the sheet's `close` to `onSelect`. The choice lives in
 * this component's state, and no prop sets or clears it.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { PressableHighlight } from '../PressableHighlight';
import { useActionSheet } from './useActionSheet';

/**
 * `value` identifies the option: it is the list key, part of the row's test ID and what the
 * drop-down looks its label up by. It must be unique within a list, since the lookup stops at the
 * first match.
 */
export type ActionSheetOption = { label: string; subLabel?: string; value: string };

type Props = {
  /** Caption of the drop-down and title of its sheet. */
  label?: string;
  options: readonly ActionSheetOption[];
  /** The sheet stays open until the handler calls `closeActionSheet`. */
  onSelect: (value: string, closeActionSheet: () => void) => void;
  placeholder?: string;
  /**
   * Prefix of the test IDs: `size` gives `size-dropdown`, `size-option-placeholder` and, for the
   * value `m`, `size-option-m`.
   */
  testID?: string;
};

/** An uncontrolled drop-down whose options open in an action sheet. */
export function ActionSheetSelect({ label, options, onSelect, placeholder, testID = '' }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const [selected, setSelected] = useState<string>();
  // Looked up on each render, so a changed label shows at once. The placeholder stands only for
  // "nothing chosen yet": a chosen value that is no longer among the options gives no text.
  const displayText = selected === undefined ? placeholder : options.find((option) => option.value === selected)?.label;

  const { showActionSheet } = useActionSheet({
    headerText: label,
    // Cancelling leaves the choice as it was and doesn't call `onSelect`.
    onCancel: (close) => close(),
    children: (close) => (
      <View style={styles.list}>
        <FlashList
          nestedScrollEnabled
          data={options}
          keyExtractor={(option) => option.value}
          ListHeaderComponent={
            placeholder ? <PlaceholderRow text={placeholder} testID={`${testID}-option-placeholder`} /> : null
          }
          renderItem={({ item }) => (
            <OptionRow
              option={item}
              testID={`${testID}-option-${item.value}`}
              onPress={() => {
                // Stored before the owner hears of it and whatever the owner does next, so the
                // drop-down has the new label even if the sheet stays open.
                setSelected(item.value);
                onSelect(item.value, close);
              }}
            />
          )}
        />
      </View>
    ),
  });

  // The accessible name joins the caption and the current text and skips what is missing: "Size,
  // Medium", or just "Size" without a choice and a placeholder.
  return (
    <View style={styles.container}>
      <Text style={styles.label}>{label}</Text>
      <PressableHighlight
        testID={`${testID}-dropdown`}
        aria-label={[label, displayText].filter(Boolean).join(', ')}
        onPress={showActionSheet}
        style={styles.dropDown}
      >
        <Text numberOfLines={1} style={styles.displayText}>
          {displayText}
        </Text>
        <Icon name="chevronDown" color={ThemedColors.textPrimary} />
      </PressableHighlight>
    </View>
  );
}

/**
 * A plain view, not a pressable: it repeats the prompt at the top of the list but can't be chosen
 * to undo a selection.
 */
function PlaceholderRow({ text, testID }: { text: string; testID: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View testID={testID} style={[styles.option, styles.inert]}>
      <Text style={styles.placeholder}>{text}</Text>
    </View>
  );
}

type OptionRowProps = { option: ActionSheetOption; onPress: () => void; testID: string };

/**
 * The text column may shrink and each text is cut to one line, so a long label doesn't push the
 * hint out of the row.
 */
function OptionRow({ option, onPress, testID }: OptionRowProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight testID={testID} onPress={onPress} style={styles.option}>
      <View style={styles.optionTexts}>
        <Text numberOfLines={1} style={styles.optionLabel}>
          {option.label}
        </Text>
        {option.subLabel ? (
          <Text numberOfLines={1} style={styles.optionSubLabel}>
            {option.subLabel}
          </Text>
        ) : null}
      </View>
      <Text style={styles.hint}>{t('Global:select')}</Text>
    </PressableHighlight>
  );
}

/**
 * `list` needs a fixed height because it scrolls inside the sheet's own `ScrollView`; without a
 * bound the list couldn't virtualise its rows. At the minimum row height of 56, 196 shows three
 * and a half rows.
 */
const themedStyles = ThemedStyleSheet.create({
  container: { backgroundColor: ThemedColors.container, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SM },
  label: { ...ThemedFonts.SubH2, color: ThemedColors.textSecondary, marginBottom: Spacing.SM },
  dropDown: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.SMD,
    borderRadius: BorderRadiuses.ML,
    borderWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
    backgroundColor: ThemedColors.buttonSecondaryFill,
  },
  displayText: { ...ThemedFonts.SubH1, flex: 1 },
  list: {
    height: 196,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.border,
    backgroundColor: ThemedColors.container,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.MD,
    minHeight: 56,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.MD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.border,
  },
  inert: { opacity: 0.5 },
  placeholder: { ...ThemedFonts.SubH1, color: ThemedColors.textSecondary, fontStyle: 'italic' },
  optionTexts: { flexShrink: 1, gap: Spacing.XS },
  optionLabel: ThemedFonts.SubH1,
  optionSubLabel: { ...ThemedFonts.SubH2, color: ThemedColors.textSecondary },
  hint: { ...ThemedFonts.SubH1, color: ThemedColors.textSecondary },
});
