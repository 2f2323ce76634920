/*
 * Collects small components in one story: both forms of the back button, the activity indicator,
 * an anchor, dots, checked text and the drag handle.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Colors } from '../../../theme/Colors';
import { ActivityIndicator } from './ActivityIndicator';
import { Anchor } from './Anchor';
import { BackButton } from './BackButton';
import { CheckedText } from './CheckedText';
import { Dot } from './Dot';
import { DragHandle } from './DragHandle';

/**
 * The story belongs to no single component, so a title stands where `component` would be.
 */
const meta: Meta = { title: 'Small marks' };
export default meta;

export const All: StoryObj = {
  // `flex-start` keeps the groups at their natural width, as a column stretches its children by
  // default.
  render: () => (
    <View style={{ gap: 20, alignItems: 'flex-start' }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 20 }}>
        <BackButton />
        <BackButton isCloseButton />
        <ActivityIndicator />
        <Anchor>Find out more</Anchor>
        <Dot isValid dotActiveColor={Colors.Purple} />
        <Dot />
      </View>
      <View>
        <CheckedText isChecked text="At least eight characters" />
        <CheckedText text="One number" />
      </View>
      <DragHandle />
    </View>
  ),
};
