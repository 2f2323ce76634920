/*
 * Shows the four button sizes in a row. The second button passes no size and so shows the default
 * `md`. Each icon's size is chosen here, because the button doesn't scale its icon.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Icon } from '../icons/Icon';
import { IconButton } from './IconButton';

const meta: Meta<typeof IconButton> = { component: IconButton };
export default meta;

export const Sizes: StoryObj<typeof IconButton> = {
  render: () => (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <IconButton size="lg" icon={<Icon name="send" />} aria-label="Send" />
      <IconButton icon={<Icon name="edit" size={20} />} aria-label="Edit" />
      <IconButton size="sm" icon={<Icon name="trash" size={18} />} aria-label="Delete" />
      <IconButton size="xsm" icon={<Icon name="close" size={16} />} aria-label="Close" />
    </View>
  ),
};
