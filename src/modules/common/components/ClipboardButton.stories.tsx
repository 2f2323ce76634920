/*
 * Shows the paste control as a button and as a link. Both display the text they receive in a
 * toast, so a paste has a visible result.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Toast } from '@/core/handles/toast';
import { ClipboardButton } from './ClipboardButton';

const meta: Meta<typeof ClipboardButton> = {
  component: ClipboardButton,
  args: { onFetchCopiedText: (text) => Toast.show({ type: 'success', title: `Pasted "${text}"` }) },
};
export default meta;

export const AsAButton: StoryObj<typeof ClipboardButton> = {};

export const AsALink: StoryObj<typeof ClipboardButton> = { args: { buttonType: 'link' } };
