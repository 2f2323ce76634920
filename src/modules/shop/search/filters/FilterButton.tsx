/*
 * Draws the rounded button that stands for one filter of the search. The caller decides both the
 * label and whether the filter counts as active, and the button keeps no state. An active filter
 * changes the border, fill, text and icon together.
 */
import { Text } from 'react-native';
import { Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * The label is a finished text, such as "Retailers (2)", and is cut off after one line.
 */
type Props = { label: string; isActive: boolean; onPress: () => void };

/**
 * With 3 added above and below by the hit slop, the touch area is 38 + 3 + 3 = 44 high. Changing
 * the height means adjusting the slop too.
 */
export const FILTER_BUTTON_HEIGHT = 38;

/** Opens a filter, and shows what it is set to. */
export function FilterButton({ label, isActive, onPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Pressable
      role="button"
      {...hitSlopProps({ top: 3, bottom: 3 })}
      onPress={onPress}
      style={[styles.button, isActive && styles.active]}
    >
      <Text numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
        {label}
      </Text>
      <Icon
        name="chevronDown"
        size={20}
        color={isActive ? ThemedColors.iconPrimaryButtonDefault : ThemedColors.iconDefault}
      />
    </Pressable>
  );
}

/**
 * The active styles come second in the style arrays, so they override only the colours and leave
 * the measurements alone. An inactive button puts false there, which React Native ignores.
 */
const themedStyles = ThemedStyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    height: FILTER_BUTTON_HEIGHT,
    paddingLeft: Spacing.MD,
    paddingRight: Spacing.SMD,
    borderWidth: 1,
    borderRadius: BorderRadiuses.XL,
    borderColor: ThemedColors.selectionDefaultBorder,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  active: { borderColor: ThemedColors.selectionSelectedBorder, backgroundColor: ThemedColors.selectionSelectedFill },
  label: ThemedFonts.Button2,
  activeLabel: { color: ThemedColors.textOnBackground },
});
