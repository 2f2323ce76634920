/*
 * Draws one collection layout as a radio card: a small picture, a label and a check badge when
 * chosen. The `drawings` table is the source for both the picture and the set of layouts on offer,
 * since `Layout` and `isOfferedLayout` derive from its keys. In the grid, the second rectangle
 * starts at 26.5 and is 17.5 wide, so it ends at 44 and leaves the same margin of 4 as on the
 * other side.
 */
import { Text, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import type { GroupLayoutOptions } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Each layout's links as rectangles on a 48-point square. */
const drawings = {
  stack: [4, 19, 34].map((y) => ({ x: 3, y, width: 42, height: 10 })),
  grid: [4, 26.5].flatMap((y) => [4, 26.5].map((x) => ({ x, y, width: 17.5, height: 17.5 }))),
  carousel: [
    { x: 1, y: 13, width: 7, height: 22 },
    { x: 12.5, y: 6, width: 23, height: 36 },
    { x: 40, y: 13, width: 7, height: 22 },
  ],
};

/**
 * Follows the table's keys, so a layout added there is accepted here too. It also needs a text
 * under `layoutOption`, which the label looks up by the same name.
 */
type Layout = keyof typeof drawings;

/**
 * Narrows the service's enum to the layouts that have a drawing. Use it before rendering a card:
 * an option without an entry would have no rectangles to map over.
 */
export const isOfferedLayout = (option: GroupLayoutOptions): option is Layout => option in drawings;

type Props = { option: Layout; checked: boolean; onChange: (option: Layout) => void };

/** The card of one collection layout. */
export function CollectionLayoutOption({ option, checked, onChange }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The stroke is passed straight to the SVG shapes and not through the themed styles, so the
  // token is resolved here for the current colour scheme.
  const color = getColor(checked ? ThemedColors.textPrimary : ThemedColors.textDisabled, useColorScheme());
  const label = t(`ConfigPanel:GROUP.layoutOption.${option}`);
  // Spoken as part of the label, after the layout's name, in addition to the checked state that
  // the role carries.
  const state = t(checked ? 'uiMobile:Radiobutton.selected' : 'uiMobile:Radiobutton.notSelected');

  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      aria-label={`${label} ${state}`}
      onPress={() => onChange(option)}
      style={styles.option}
    >
      <View style={[styles.card, checked && styles.checkedCard]}>
        <Svg width={48} height={48} aria-hidden>
          {drawings[option].map((rectangle, index) => (
            <Rect key={index} {...rectangle} rx={3.5} fill="none" stroke={color} strokeWidth={2} />
          ))}
        </Svg>
        {checked && (
          <View style={styles.badge}>
            <Icon name="check" size={12} strokeWidth={3.5} color={ThemedColors.iconPrimaryButtonDefault} />
          </View>
        )}
      </View>
      <Text style={[styles.label, !checked && styles.uncheckedLabel]}>{label}</Text>
    </Pressable>
  );
}

/**
 * Used for both sides and, halved, for the radius, which keeps the badge round.
 */
const badgeSize = 20;

/**
 * Cards start at 96 wide and grow to share the free space, up to 160. The badge is positioned
 * absolutely, so it appears in the card's corner without shifting the drawing.
 */
const themedStyles = ThemedStyleSheet.create({
  option: { flexGrow: 1, width: 96, maxWidth: 160, gap: Spacing.SM },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 96,
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
  },
  checkedCard: { borderColor: ThemedColors.selectionSelectedBorder, backgroundColor: ThemedColors.selectionStyleFill },
  badge: {
    position: 'absolute',
    top: Spacing.XSM,
    right: Spacing.XSM,
    alignItems: 'center',
    justifyContent: 'center',
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    backgroundColor: ThemedColors.selectionSelectedFill,
  },
  label: { ...ThemedFonts.P2, textAlign: 'center' },
  uncheckedLabel: { color: ThemedColors.textSecondary },
});
