/*
 * Renders a themed round touchable at one of four fixed sizes and passes the remaining props on to
 * it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * Side lengths in points; the margin in the styles comes on top.
 */
const sizes = { lg: 48, md: 40, sm: 36, xsm: 32 };

/**
 * An icon has no text to read out, so pass an `aria-label`, although the type doesn't demand it.
 */
type Props = {
  icon?: ReactNode;
  onPress?: () => void;
  size?: keyof typeof sizes;
  disabled?: boolean;
  wrapperStyles?: StyleProp<ViewStyle>;
  'aria-label'?: string;
  testID?: string;
};

/** A round button that holds only an icon. */
export function IconButton({ icon, size = 'md', wrapperStyles, ...others }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const width = sizes[size];
  // The slop fills small sizes up to 44 points: `xsm` gets (44 - 32) / 2 = 6 per side, while `lg`
  // would get -2 and is clamped to 0.
  return (
    <TouchableOpacity
      role="button"
      {...hitSlopProps(Math.max(0, (44 - width) / 2))}
      {...others}
      style={[styles.button, { width, height: width }, wrapperStyles]}
    >
      {icon}
    </TouchableOpacity>
  );
}

const themedStyles = ThemedStyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: Spacing.XS,
    borderRadius: BorderRadiuses.XXLa,
    backgroundColor: ThemedColors.midGrey,
  },
});
