/*
 * Shows the drag handle, checked and unchecked text, and dots in one story. It mixes several
 * components, so its meta has a title instead of a `component`.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Colors } from '@/theme/Colors';
import { CheckedText } from './CheckedText';
import { Dot } from './Dot';
import { DragHandle } from './DragHandle';

const meta: Meta = { title: 'Indicators' };
export default meta;

/**
 * The last dot gets neither `isValid` nor a color, which shows its default look.
 */
export const All: StoryObj = {
  render: () => (
    <View style={{ gap: 16, alignItems: 'center' }}>
      <DragHandle />
      <View>
        <CheckedText isChecked text="At least eight characters" />
        <CheckedText text="One number" />
      </View>
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <Dot isValid dotActiveColor={Colors.Purple} />
        <Dot isValid dotActiveColor={Colors.Canopy} />
        <Dot />
      </View>
    </View>
  ),
};
