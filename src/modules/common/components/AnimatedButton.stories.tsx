/*
 * Shows the floating button with a label and with an icon alone.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Icon } from '../icons/Icon';
import { AnimatedButton } from './AnimatedButton';

const meta: Meta<typeof AnimatedButton> = { component: AnimatedButton };
export default meta;

/**
 * `onPress` is required, so the stories pass one that does nothing.
 */
const press = () => undefined;

export const Kinds: StoryObj<typeof AnimatedButton> = {
  // The second button has no visible text, so a screen reader depends on its `aria-label`.
  render: () => (
    <View style={{ flexDirection: 'row', gap: 16, padding: 16 }}>
      <AnimatedButton label="Edit Profile" icon={<Icon name="edit" size={16} />} onPress={press} />
      <AnimatedButton aria-label="Add" icon={<Icon name="add" size={16} />} onPress={press} />
    </View>
  ),
};
