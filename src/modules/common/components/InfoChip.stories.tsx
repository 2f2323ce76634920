/*
 * Shows the chip as plain text, as a button with an icon, while loading, and with an empty text.
 * The last one renders nothing, so the row appears to end with the skeleton.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';
import { InfoChip } from './InfoChip';

const meta: Meta<typeof InfoChip> = { component: InfoChip };
export default meta;

export const States: StoryObj<typeof InfoChip> = {
  render: () => (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <InfoChip text="128 clicks" />
      <InfoChip
        text="Last 30 days"
        icon={<Icon name="chevronDown" size={14} color={ThemedColors.textSecondary} />}
        onPress={() => {}}
      />
      <InfoChip loading />
      <InfoChip text="" />
    </View>
  ),
};
