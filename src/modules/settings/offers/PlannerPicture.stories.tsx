/*
 * Shows the planner illustration in a 16:9 box, because the picture takes its size from its parent
 * and has no height of its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { PlannerPicture } from './PlannerPicture';

const meta: Meta<typeof PlannerPicture> = {
  component: PlannerPicture,
  decorators: [
    (Story) => (
      <View style={{ aspectRatio: 16 / 9 }}>
        <Story />
      </View>
    ),
  ],
};
export default meta;

export const Offer: StoryObj<typeof PlannerPicture> = {};
