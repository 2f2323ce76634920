/*
 * Shows the notice as it stands while a Redirect blocks the scheduling of a link. The args hold
 * just the two texts, no press handler.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { ModifierConfigOverlay } from './ModifierConfigOverlay';

const meta: Meta<typeof ModifierConfigOverlay> = { component: ModifierConfigOverlay };
export default meta;

export const BlockedByRedirect: StoryObj<typeof ModifierConfigOverlay> = {
  args: {
    description: 'To allow this link to be scheduled you must first disable your Redirect',
    buttonText: 'Disable Redirect',
  },
};
