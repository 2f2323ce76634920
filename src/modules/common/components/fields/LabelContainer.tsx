/*
 * Draws the frame that a field's content sits in: background, border, optional label, and a row
 * for the children. It holds no state; the flags it gets are turned into a list of styles in which
 * later entries win, so their order decides which state shows when several apply.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  children?: ReactNode;
  /**
   * Only undefined leaves the label out; an empty string still renders a text element.
   */
  label?: string;
  disabled?: boolean;
  /** Any truthy value shows the error border. */
  error?: unknown;
  focused?: boolean;
  isTextarea?: boolean;
  /** False removes the padding. */
  visible?: boolean;
  /**
   * Replaces the vertical part of the frame's padding. It is compared with undefined, so 0 counts
   * as a value and removes that padding.
   */
  paddingVertical?: number;
  /** By default it follows from the content and the padding. */
  height?: number;
  borderRadius?: number;
};

/** A field's border and background, with the label inside. */
export function LabelContainer({
  children,
  label,
  disabled = false,
  error,
  focused = false,
  isTextarea = false,
  visible = true,
  paddingVertical,
  height,
  borderRadius = BorderRadiuses.SM,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The order sets the priority of the border: error over focus, and disabled over both. A focused
  // field with an error therefore shows the error border.
  return (
    <View
      style={[
        styles.frame,
        visible && styles.visible,
        focused && styles.focused,
        Boolean(error) && styles.error,
        disabled && styles.disabled,
        paddingVertical !== undefined && { paddingVertical },
        { height, borderRadius },
      ]}
    >
      {label !== undefined && <Text style={styles.label}>{label}</Text>}
      <View style={[styles.row, isTextarea && styles.textarea]}>{children}</View>
    </View>
  );
}

/**
 * The frame has a transparent border from the start, so a state changes only its colour and the
 * content doesn't shift by a pixel. In `textarea`, the separate top and bottom paddings win over
 * the row's `paddingVertical`.
 */
const themedStyles = ThemedStyleSheet.create({
  frame: {
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  visible: { padding: Spacing.XS },
  focused: { borderColor: ThemedColors.formFieldsFocusBorder },
  error: { borderColor: ThemedColors.formFieldsErrorBorder },
  disabled: { borderColor: ThemedColors.formFieldsInactive, backgroundColor: ThemedColors.formFieldsInactive },
  label: { ...ThemedFonts.P2, marginLeft: Spacing.SMD, color: ThemedColors.textSecondary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.SM,
    paddingHorizontal: Spacing.SMD,
  },
  textarea: { alignItems: 'flex-start', paddingTop: Spacing.XS, paddingBottom: Spacing.LG },
});
