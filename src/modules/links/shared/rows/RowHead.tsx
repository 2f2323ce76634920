import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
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
  /** Rendered to the right of the title. */
  control?: ReactNode;
  /** Rendered below the title. Screen readers announce both together. */
  children?: ReactNode;
};

/**
 * A row's title and its switch. The title is the button that keyboards and screen readers use to open the row; touches
 * work anywhere on the row.
 */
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
      {isCentred && <View style={styles.spacer} />}
      <Pressable role="button" onPress={onPress} style={[styles.texts, isCentred && styles.centred]}>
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
  // Only as tall as one title line, so that the content below can use the full width.
  control: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: controlWidth,
    height: ThemedFonts.LinkBlockTitle.lineHeight,
  },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
  // Centres the title: the control and padding on the right are this much wider than the drag grip on the left. It
  // shrinks first when the title is long.
  spacer: { width: controlWidth - Spacing.MD, flexShrink: 1000 },
});
