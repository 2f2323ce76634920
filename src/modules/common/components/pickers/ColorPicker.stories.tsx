/*
 * Shows the colour picker with a blue and with black as the starting colour. A small wrapper
 * prints the current value above it, so that what the picker reports can be seen.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ColorPicker } from './ColorPicker';

const meta: Meta<typeof ColorPicker> = { component: ColorPicker };
export default meta;

/**
 * Holds the state that the picker needs, since it takes its value as a prop and reports changes.
 */
function Picker({ initialValue }: { initialValue: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  const [value, setValue] = useState(initialValue);
  return (
    <View style={{ height: 320, gap: 8 }}>
      <Text style={styles.text}>{value}</Text>
      <ColorPicker value={value} onChange={setValue} />
    </View>
  );
}

export const Color: StoryObj = { render: () => <Picker initialValue="#2665D6" /> };

/**
 * Black is a case of its own, because its hex value carries no hue or saturation.
 */
export const Black: StoryObj = { render: () => <Picker initialValue="#000000" /> };

const themedStyles = ThemedStyleSheet.create({ text: ThemedFonts.P1 });
