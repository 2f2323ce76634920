import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The buttons below a list or a web page. A `ScreenFrame` has a `footer` instead, which follows the keyboard. */
export function ScreenFooter({ style, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.footer, { paddingBottom: bottom + Spacing.MD }, style]}>{children}</View>;
}

const themedStyles = ThemedStyleSheet.create({
  footer: {
    padding: Spacing.MD,
    borderTopWidth: 1,
    borderTopColor: ThemedColors.divider,
    backgroundColor: ThemedColors.container,
  },
});
