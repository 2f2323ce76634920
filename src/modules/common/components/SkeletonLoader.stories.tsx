/*
 * Stacks a large block and two short lines in a card, as a preview of loading content. The
 * percentages refer to the card's inner width, so its padding of 16 on each side is already taken
 * off.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SkeletonLoader } from './SkeletonLoader';

const meta: Meta<typeof SkeletonLoader> = { component: SkeletonLoader };
export default meta;

/**
 * A component of its own, so that the style hook runs during a component's render.
 */
function Card() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.card}>
      <SkeletonLoader width="100%" height={120} />
      <SkeletonLoader width="60%" height={16} />
      <SkeletonLoader width="35%" height={12} />
    </View>
  );
}

export const InACard: StoryObj<typeof SkeletonLoader> = { render: () => <Card /> };

const themedStyles = ThemedStyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: ThemedColors.container },
});
