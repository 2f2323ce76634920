/*
 * Draws a pressable tile that serves either as one option of a choice or as a plain button that
 * looks like one. Whether isSelected is given decides the role, and with it how the tile behaves
 * while saving. The picture is clipped in an inner box, over which a veil with a spinner lies
 * during a save.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator, Haptics } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  width: number;
  height: number;
  borderRadius: number;
  label: string;
  /** Leave it out for a button that only looks like an option. */
  isSelected?: boolean;
  isSaving: boolean;
  onPress: () => void;
  testID?: string;
  /** The option's picture, clipped to the tile. */
  children: ReactNode;
};

/** How far the selected frame stands off its tile. */
const gap = 3;

/**
 * What is left in size is exactly width and height, and goes straight into the style. A prop added
 * later must be named here, or it ends up there too.
 */
export function ChoiceTile({ borderRadius, label, isSelected, isSaving, onPress, testID, children, ...size }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // False still counts as an option, only undefined makes a button. An option stays pressable
  // while it saves, but a button is disabled until its work is done.
  const isOption = isSelected !== undefined;
  return (
    <Pressable
      role={isOption ? 'radio' : 'button'}
      aria-checked={isSelected}
      aria-busy={isSaving}
      aria-label={label}
      disabled={!isOption && isSaving}
      onPress={() => {
        Haptics.light();
        onPress();
      }}
      testID={testID}
      style={({ pressed }) => [size, pressed && styles.pressed]}
    >
      <View style={[styles.box, { borderRadius }]}>
        {children}
        {isSaving && (
          <View style={styles.veil}>
            <ActivityIndicator size="small" color={Colors.White} />
          </View>
        )}
      </View>
      {isSelected && <View style={[styles.frame, { borderRadius: borderRadius + gap }]} />}
    </Pressable>
  );
}

/**
 * The frame lies outside the clipped box, 3 points off on each side. Its radius grows by the same
 * 3, so a tile with radius 12 gets a frame with 15 and the curves stay parallel.
 */
const themedStyles = ThemedStyleSheet.create({
  pressed: { opacity: 0.7 },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BlackTransparent50,
  },
  frame: {
    position: 'absolute',
    inset: -gap,
    borderWidth: 2,
    borderColor: ThemedColors.selectionSelectedBorder,
    pointerEvents: 'none',
  },
});
