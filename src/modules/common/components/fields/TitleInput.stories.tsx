/*
 * Shows `TitleInput` with a title, without one, and as a description.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { TitleInput } from './TitleInput';

/**
 * The callback resolves to true at once, so the stories need no backend.
 */
const meta: Meta<typeof TitleInput> = {
  component: TitleInput,
  args: { placeholder: 'Enter title', editButtonText: 'Edit title', updateCallback: () => Promise.resolve(true) },
};
export default meta;

export const States: StoryObj<typeof TitleInput> = {
  // The shared `args` are spread first, and each example then adds its own `inputTitle` or `type`.
  render: (args) => (
    <View>
      <TitleInput {...args} inputTitle="Summer tour" />
      <TitleInput {...args} />
      <TitleInput {...args} type="description" inputTitle="Twelve cities in three weeks" />
    </View>
  ),
};
