import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  title: string | null;
  placeholder: string;
  numberOfLines?: number;
  isCentred?: boolean;
  onPress: () => void;
  /** Stands at the right. */
  control?: ReactNode;
  /** What stands under the title and is read with it. */
  children?: ReactNode;
};

/** A row's title and its switch. Keyboards and screen readers open the row by the title; a finger, anywhere. */
export function RowHead({
  title,
  placeholder,
  numberOfLines = 2,
  isCentred = false,
  onPress,
  control,
  children,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.line, isCentred && styles.centred]}>
      {isCentred && <View style={styles.counterweight} />}
      <Pressable accessibilityRole="button" onPress={onPress} style={[styles.texts, isCentred && styles.centred]}>
        <Text
          numberOfLines={numberOfLines}
          style={[styles.title, isCentred && styles.centredText, !title && styles.placeholder]}
        >
          {title || placeholder}
        </Text>
        {children}
      </Pressable>
      {control && <View style={styles.control}>{control}</View>}
    </View>
  );
}

const controlWidth = 52;

const themedStyles = ThemedStyleSheet.create({
  line: { flexDirection: 'row' },
  texts: { flexGrow: 1, flexShrink: 1, gap: Spacing.XXS },
  title: ThemedFonts.LinkBlockTitle,
  placeholder: { color: ThemedColors.textSecondary },
  // As high as one line of the title, so that what follows may use the room under it.
  control: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: controlWidth,
    height: ThemedFonts.LinkBlockTitle.lineHeight,
  },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
  // Control and padding at the right are this much wider than the grip at the left. A long title takes the room.
  counterweight: { width: controlWidth - Spacing.MD, flexShrink: 1000 },
});
