import type { Meta, StoryObj } from '@storybook/react-native';
import { Text } from 'react-native';
import { RenderAfterInteractions } from './RenderAfterInteractions';

const meta: Meta<typeof RenderAfterInteractions> = { component: RenderAfterInteractions };
export default meta;

export const Settled: StoryObj<typeof RenderAfterInteractions> = {
  args: { children: <Text>Shown once the screen has come to rest</Text> },
};
