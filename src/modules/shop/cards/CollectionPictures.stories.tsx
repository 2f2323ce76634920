/*
 * Storybook states of the picture strip: more products than its limit of four, a pair whose second
 * product has no image and falls back to the icon, and an empty list with its placeholder.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { CollectionPictures } from './CollectionPictures';
import { sampleProduct, sampleProducts } from './sampleRecords';

const meta: Meta<typeof CollectionPictures> = { component: CollectionPictures };
export default meta;

export const States: StoryObj<typeof CollectionPictures> = {
  render: () => (
    <View style={{ gap: 12 }}>
      <CollectionPictures products={sampleProducts(7)} />
      <CollectionPictures products={[...sampleProducts(1), sampleProduct({ image: null })]} />
      <CollectionPictures products={[]} />
    </View>
  ),
};
