/*
 * Shows the children once the wait is over. Until then the default loading view appears, since the
 * args give no placeholder.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Alert } from './Alert';
import { RenderAfterInteractions } from './RenderAfterInteractions';

const meta: Meta<typeof RenderAfterInteractions> = { component: RenderAfterInteractions };
export default meta;

export const Settled: StoryObj<typeof RenderAfterInteractions> = {
  args: { children: <Alert type="info" message="Rendered after the screen transition" /> },
};
