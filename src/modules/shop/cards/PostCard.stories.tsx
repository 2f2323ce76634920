/*
 * Storybook states of the post tile: the default, one with an empty title and 150 products, a
 * draft, and one without media. A bare UgcCard with no thumbnail and a width of its own comes
 * last.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { PostCard } from './PostCard';
import { samplePost, sampleProducts } from './sampleRecords';
import { UgcCard } from './UgcCard';

const meta: Meta<typeof PostCard> = { component: PostCard };
export default meta;

export const States: StoryObj<typeof PostCard> = {
  render: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <PostCard post={samplePost()} />
      <PostCard post={samplePost({ title: '', storeProducts: sampleProducts(150) })} />
      <PostCard post={samplePost({ active: false })} />
      <PostCard post={samplePost({ ugcContent: [] })} />
      <UgcCard thumbnailSrc={null} width={90} />
    </View>
  ),
};
