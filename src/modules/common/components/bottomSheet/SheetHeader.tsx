/*
 * Lays out a row in one of two forms, chosen by `onBack` alone. Without it, the title fills the
 * space up to a close button. With it, a back button comes first, the title is centred in another
 * font, and an empty view takes the place of the close button.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BackButton } from '../BackButton';
import { CloseButton } from '../CloseButton';

type Props = {
  title: string;
  hasDivider?: boolean;
  /**
   * Required in both forms, but called only while `onBack` is absent.
   */
  onClose: () => void;
  /** Offers the way back instead of closing. */
  onBack?: () => void;
};

/** The title of a sheet with its close button. */
export function SheetHeader({ title, hasDivider = false, onClose, onBack }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.header, hasDivider && styles.divider]}>
      {onBack && (
        <View style={styles.side}>
          <BackButton onPress={onBack} />
        </View>
      )}
      <Text role="heading" style={onBack ? styles.centred : styles.title}>
        {title}
      </Text>
      {onBack ? <View style={styles.side} /> : <CloseButton onPress={onClose} />}
    </View>
  );
}

/**
 * `side` gives the back button and the empty view opposite the same width of 40, which centres the
 * title between them: 320 points inside the padding leave it 240.
 */
const themedStyles = ThemedStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingLeft: Spacing.MD,
    // The close button has a margin of its own.
    paddingRight: Spacing.SMD,
    backgroundColor: ThemedColors.container,
  },
  divider: { borderBottomWidth: 1, borderBottomColor: ThemedColors.border },
  side: { width: 40 },
  title: { ...ThemedFonts.H1, flex: 1, lineHeight: 26 },
  centred: { ...ThemedFonts.Nav1, flex: 1, lineHeight: 22, textAlign: 'center' },
});
