/*
 * Covers the three forms of the row: 4 pictures all fit, 14 put '+3' on the last visible one, and
 * 200 reach the limit of '+99'.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { StackedThumbnails } from './StackedThumbnails';

const meta: Meta<typeof StackedThumbnails> = { component: StackedThumbnails };
export default meta;

const pictures = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="hsl(${index * 47} 70% 60%)" d="M0 0h8v8H0z"/></svg>`;
    // Encoded, because the percent signs in `hsl()` would otherwise be read as the start of URL
    // escapes.
    return `data:image/svg+xml,${encodeURIComponent(svg)}`;
  });

export const FewAndMany: StoryObj<typeof StackedThumbnails> = {
  render: () => (
    <View style={{ gap: 12 }}>
      <StackedThumbnails uris={pictures(4)} />
      <StackedThumbnails uris={pictures(14)} />
      <StackedThumbnails uris={pictures(200)} />
    </View>
  ),
};
