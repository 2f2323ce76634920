/*
 * Shows the switch in several sizes and colors, and as part of a settings row.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { RowWithToggle } from './RowWithToggle';
import { Switch } from './Switch';

const meta: Meta<typeof Switch> = { component: Switch };
export default meta;

/**
 * One row of five switches is on and the other is off. Their values are fixed and nothing listens
 * for changes, so these only show the looks.
 */
export const Sizes: StoryObj<typeof Switch> = {
  render: () => (
    <View style={{ gap: 12 }}>
      {[true, false].map((value) => (
        <View key={String(value)} style={{ flexDirection: 'row', gap: 12 }}>
          <Switch aria-label="Normal" value={value} />
          <Switch aria-label="Small" value={value} size="small" />
          <Switch aria-label="Extra small" value={value} size="extra-small" />
          <Switch
            aria-label="Coloured"
            value={value}
            trackColor={{ false: ThemedColors.inactive, true: ThemedColors.error }}
          />
          <Switch aria-label="Disabled" value={value} disabled />
        </View>
      ))}
    </View>
  ),
};

/**
 * Holds the state for the row, so this switch can really be turned on and off.
 */
function Setting() {
  const [isOn, setIsOn] = useState(true);
  return <RowWithToggle text="Show the support banner" checked={isOn} onPress={setIsOn} id="banner" />;
}

export const InARow: StoryObj<typeof Switch> = { render: () => <Setting /> };
