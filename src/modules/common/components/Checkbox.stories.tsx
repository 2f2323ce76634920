/*
 * Puts the checkbox's looks in one column for comparison: checked, disabled, both at once, with an
 * error, with a link after the label and with a label long enough to wrap.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Anchor } from './Anchor';
import { Checkbox } from './Checkbox';

const meta: Meta<typeof Checkbox> = { component: Checkbox, args: { label: 'Show my earnings' } };
export default meta;

export const States: StoryObj<typeof Checkbox> = {
  // Takes no arguments, so the label in `meta` doesn't appear here.
  render: () => (
    <View style={{ gap: 16 }}>
      <Checkbox label="Not checked" />
      <Checkbox label="Checked" defaultChecked />
      <Checkbox label="Disabled" disabled />
      <Checkbox label="Disabled and checked" disabled defaultChecked />
      <Checkbox label="Needed" error />
      <Checkbox label="I accept the" labelChild={<Anchor>terms</Anchor>} />
      <Checkbox label="Visitors can help cover the fees of the payment provider (applies 3% to their total)" />
    </View>
  ),
};
