/*
 * Renders a choice between views, which screen readers meet as a group of radio buttons. The
 * component holds no state: a press only reports its key, and the pills change once the parent
 * passes a new activeView. Without onChange, a press has no effect.
 */
import { Text, View } from 'react-native';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * Key is inferred from the props, so with the keys "email" and "sms" the callback receives just
 * these two instead of any string.
 */
type Props<Key> = {
  /**
   * Keys must be unique, as they identify the pills to React. The label doubles as test id and
   * accessible name.
   */
  views: readonly { key: Key; label: string }[];
  activeView: Key;
  /** Also called for the active view. */
  onChange?: (key: Key) => void;
};

/** A row of pills, of which one is active. */
export function InlineButtons<Key extends string>({ views, activeView, onChange }: Props<Key>) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View role="radiogroup" style={styles.row}>
      {views.map(({ key, label }) => {
        // If activeView matches no key, no pill is shown as active.
        const isActive = key === activeView;
        return (
          <Pressable
            key={key}
            testID={label}
            role="radio"
            aria-checked={isActive}
            aria-label={label}
            {...hitSlopProps(5)}
            onPress={() => onChange?.(key)}
            style={[styles.pill, isActive && styles.activePill]}
          >
            <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The active styles change colours only. Border, padding and font stay the same, so the row does
 * not shift when another pill is chosen.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.SM },
  pill: {
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 34,
    paddingHorizontal: Spacing.SMD,
    borderWidth: 1,
    borderRadius: BorderRadiuses.XL,
    borderColor: ThemedColors.selectionDefaultBorder,
    backgroundColor: ThemedColors.selectionDefaultFill,
  },
  activePill: {
    borderColor: ThemedColors.selectionSelectedBorder,
    backgroundColor: ThemedColors.selectionSelectedFill,
  },
  label: {
    fontFamily: FontFamily.SemiBold,
    fontSize: FontSize.ExtraSmall,
    color: ThemedColors.textPrimary,
    textAlign: 'center',
  },
  activeLabel: { color: ThemedColors.textOnBackground },
});
