/*
 * Shows two messages on colored boxes, which the story supplies because `Message` draws no
 * background of its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { MessageCode } from '@/api/generated/enumerations';
import { ColorTokens } from '@/theme/ColorTokens';
import { Message } from './Message';

const meta: Meta<typeof Message> = { component: Message };
export default meta;

const box = { borderRadius: 8 };

/**
 * The first message has a code with a known address, so all of it is a link. The second has no
 * code and can't be pressed. The boxes use the `.light` tokens in both color schemes, because the
 * text is always dark.
 */
export const Levels: StoryObj<typeof Message> = {
  render: () => (
    <View style={{ gap: 12 }}>
      <View style={{ ...box, backgroundColor: ColorTokens.alertWarningContainer.light }}>
        <Message
          code={MessageCode.IncompleteSnapchatLink}
          message="Enter your Snapchat Public Profile URL to set up your Link. <u>Create a Public Profile</u>"
          textSize={12}
        />
      </View>
      <View style={{ ...box, backgroundColor: ColorTokens.alertNegativeContainer.light }}>
        <Message
          heading="Payments are unavailable"
          message="Sorry, the link builder failed to load. To reload it, <u>refresh</u> this page."
          textSize={14}
        />
      </View>
    </View>
  ),
};
