/*
 * Shows the range slider under a text with its current prices. Both read the same state, so a drag
 * updates the text with each step.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { Range } from './rangeRules';
import { RangeSlider } from './RangeSlider';

const meta: Meta<typeof RangeSlider> = { component: RangeSlider };
export default meta;

const labels = { low: 'Lowest price', high: 'Highest price' };

function Prices() {
  const styles = useThemedStyleSheet(themedStyles);
  // The type argument keeps the pair a tuple, where inference would give number[]. Both ends start
  // on a multiple of the step.
  const [value, setValue] = useState<Range>([200, 700]);
  return (
    <View>
      <Text style={styles.text}>{`$${value[0]} to $${value[1]}`}</Text>
      <RangeSlider min={0} max={1000} step={100} value={value} onChange={setValue} labels={labels} />
    </View>
  );
}

export const Basic: StoryObj<typeof RangeSlider> = { render: () => <Prices /> };

const themedStyles = ThemedStyleSheet.create({ text: { ...ThemedFonts.P1, textAlign: 'center' } });
