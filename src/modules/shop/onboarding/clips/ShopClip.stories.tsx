/*
 * Shows the clips in Storybook on a lavender background, 320 wide, which is the width the films
 * are drawn for. Four stories play one clip each. The last one changes the name of a mounted
 * ShopClip with two buttons, to show how the film runs on and back.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ShopClip } from './ShopClip';

const meta: Meta<typeof ShopClip> = {
  component: ShopClip,
  render: (props) => (
    <View style={{ width: 320, backgroundColor: Colors.Lavender }}>
      <ShopClip {...props} />
    </View>
  ),
};
export default meta;

type Story = StoryObj<typeof ShopClip>;

export const AddProducts: Story = { args: { name: 'addProducts' } };
export const OrganizeProducts: Story = { args: { name: 'organizeProducts' } };
export const AddPosts: Story = { args: { name: 'addPosts' } };
export const SkipSetupProcess: Story = { args: { name: 'skipSetupProcess' } };

/**
 * In the order of the film, so that Next plays it forwards and Back backwards.
 */
const tour = ['addProducts', 'organizeProducts', 'addPosts'] as const;

function Tour() {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ width: 320, gap: 8, backgroundColor: Colors.Lavender }}>
      <ShopClip name={tour[index] ?? 'addProducts'} />
      <Button title="Next" disabled={index === tour.length - 1} onPress={() => setIndex(index + 1)} />
      <Button title="Back" disabled={index === 0} onPress={() => setIndex(index - 1)} />
    </View>
  );
}

export const BackAndForth: StoryObj<typeof Tour> = { render: () => <Tour /> };
