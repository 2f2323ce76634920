/*
 * Shows the preview of each font in `fontPreviews` side by side, at a width of 52. A font added
 * there turns up here by itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { fontPreviews } from '../../shared/fontPreviews';
import { FontPreview } from './FontPreview';

const meta: Meta<typeof FontPreview> = { component: FontPreview };
export default meta;

export const AllFonts: StoryObj<typeof FontPreview> = {
  render: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
      {Object.keys(fontPreviews).map((fontId) => (
        <FontPreview key={fontId} fontId={fontId} width={52} />
      ))}
    </View>
  ),
};
