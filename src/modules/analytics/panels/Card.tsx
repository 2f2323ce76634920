/*
 * A rounded, padded box in the theme's container colour, shared by the panels, their error state
 * and the lifetime totals; margins are left to the parent.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function Card({ children }: PropsWithChildren) {
  return <View style={useThemedStyleSheet(themedStyles).card}>{children}</View>;
}

const themedStyles = ThemedStyleSheet.create({
  card: { padding: Spacing.MD, borderRadius: BorderRadiuses.ML, backgroundColor: ThemedColors.container },
});
