/*
 * Has Storybook collect the story files under src/modules, and adds two on-device panels: controls
 * and notes.
 */
import type { StorybookConfig } from '@storybook/react-native';

const config: StorybookConfig = {
  stories: ['../src/modules/**/*.stories.tsx'],
  deviceAddons: ['@storybook/addon-ondevice-controls', '@storybook/addon-ondevice-notes'],
};

export default config;
