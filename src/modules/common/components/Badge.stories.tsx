/*
 * Shows the badge in each alert type, and once with a background of its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { Badge } from './Badge';

/**
 * This text is for a story without a `render`; `Types` doesn't read it.
 */
const meta: Meta<typeof Badge> = { component: Badge, args: { text: 'New' } };
export default meta;

export const Types: StoryObj<typeof Badge> = {
  // The first badge names no `type`, so it shows the default, `info`.
  render: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <Badge text="Free" />
      <Badge type="warning" text="Trial" />
      <Badge type="error" text="Expired" />
      <Badge type="success" text="Pro" />
      <Badge backgroundColor={ThemedColors.divider} text="Admin" />
    </View>
  ),
};
