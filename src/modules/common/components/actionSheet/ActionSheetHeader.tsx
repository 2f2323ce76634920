/*
 * Renders a sheet's title, an optional subtitle and an optional close button. The title carries a
 * fixed id, through which the sheet takes its accessible name from the visible text.
 */
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BackButton } from '../BackButton';

type Props = {
  headerText?: string;
  subHeaderText?: string;
  subHeaderTitleStyles?: StyleProp<TextStyle>;
  /**
   * Despite the name, this shows the button in its close form, at the top right.
   */
  showBackButton?: boolean;
  /**
   * Used only by that button, so it has no effect while `showBackButton` is false.
   */
  onClose?: () => void;
};

/** The target of the sheet's `aria-labelledby`. */
export const sheetTitleId = 'action-sheet-title';

/** The title block at the top of every sheet, which also gives the sheet its rounded top. */
export function ActionSheetHeader({
  headerText,
  subHeaderText,
  subHeaderTitleStyles,
  showBackButton = false,
  onClose,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The subtitle uses a ternary because `&&` would leave an empty string as a bare child of the
  // `View`, which React Native does not allow outside a `Text`.
  return (
    <View style={styles.container}>
      <Text id={sheetTitleId} role="heading" style={[styles.title, showBackButton && styles.besideButton]}>
        {headerText}
      </Text>
      {subHeaderText ? <Text style={[styles.subtitle, subHeaderTitleStyles]}>{subHeaderText}</Text> : null}
      {showBackButton && (
        <View style={styles.close}>
          <BackButton isCloseButton onPress={onClose} />
        </View>
      )}
    </View>
  );
}

/**
 * The button is positioned absolutely and takes no room in the layout. `besideButton` therefore
 * adds a margin on both sides of the title, which keeps it clear of the button and still centred.
 */
const themedStyles = ThemedStyleSheet.create({
  container: {
    alignItems: 'center',
    paddingHorizontal: Spacing.L,
    paddingTop: Spacing.L,
    paddingBottom: Spacing.SM,
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  title: { ...ThemedFonts.H1, lineHeight: 26, textAlign: 'center' },
  besideButton: { marginHorizontal: Spacing.LG },
  subtitle: {
    ...ThemedFonts.SubH1,
    fontSize: FontSize.Large,
    lineHeight: 24,
    color: ThemedColors.textSecondary,
    marginTop: Spacing.SM,
    textAlign: 'center',
  },
  close: { position: 'absolute', top: Spacing.L, right: Spacing.L },
});
