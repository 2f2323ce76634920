/*
 * Shows the header with a close button, with a back button and an element on the right, and with a
 * title that is cut off after one line. The second title is a translation key for the header to
 * look up.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Icon } from '../icons/Icon';
import { ModalHeader } from './ModalHeader';

const meta: Meta<typeof ModalHeader> = { component: ModalHeader };
export default meta;

export const Kinds: StoryObj<typeof ModalHeader> = {
  render: () => (
    <View style={{ gap: 16 }}>
      <ModalHeader title="Add a picture" closeButtonType="close" />
      <ModalHeader
        title="Settings:analyticsIntegrations.googleSettings.header"
        closeButtonType="back"
        isDragHandleVisible={false}
        rightElement={<Icon name="check" />}
      />
      <ModalHeader title="A title that is much longer than the room between both buttons" closeButtonType="close" />
    </View>
  ),
};
