/*
 * Shows the loaders in Storybook: `LoadingView` with different `loaderType` args, the inline
 * indicator, and the blocking overlay. The last two replace the meta's component with a `render`
 * function.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '../Button';
import { LinearGradient } from './LinearGradient';
import { LoadingCorvaIndicator } from './LoadingCorvaIndicator';
import { LoadingOverlayStore } from './LoadingOverlayStore';
import { LoadingView } from './LoadingView';

/**
 * The decorator also wraps the stories that have their own `render`, so they share the fixed
 * height.
 */
const meta: Meta<typeof LoadingView> = {
  component: LoadingView,
  decorators: [
    (Story) => (
      <View style={{ height: 280, justifyContent: 'center' }}>
        <Story />
      </View>
    ),
  ],
};
export default meta;

type Story = StoryObj<typeof LoadingView>;

/**
 * Without args, this shows the loader that `LoadingView` uses by default.
 */
export const FadingList: Story = {};
export const MorphingList: Story = { args: { loaderType: 'morphingList' } };
export const ThreeGears: Story = { args: { loaderType: 'threeGears' } };
export const LoadingCorva: Story = { args: { loaderType: 'loadingCorva' } };

export const Indicator: Story = { render: () => <LoadingCorvaIndicator /> };

/**
 * Renders only the screen underneath. The overlay itself appears wherever `LoadingOverlay` is
 * mounted.
 */
function Saving() {
  // The store outlives the story, so without the cleanup the overlay would stay up over the next
  // one.
  useEffect(() => {
    LoadingOverlayStore.getState().displayLoading('Saving...');
    return () => LoadingOverlayStore.getState().hideLoading();
  }, []);
  return (
    <View style={{ flex: 1 }}>
      <LinearGradient colors={['#FE7CEA', '#7C41FF']} style={{ padding: 16 }}>
        <Button title="A screen under the overlay" />
      </LinearGradient>
    </View>
  );
}

export const Overlay: Story = { render: () => <Saving /> };
