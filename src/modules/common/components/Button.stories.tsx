/*
 * Shows the button with controls, in its variants and with different contents. One list feeds both
 * the `type` control and the `Variants` story, so a variant added there appears in both.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';
import { Button } from './Button';
import type { ButtonVariant } from './buttonColors';

/**
 * The type rejects an unknown name but doesn't notice a missing one, so a new variant must be
 * added by hand.
 */
const variants: ButtonVariant[] = ['primary', 'primaryAlt', 'outline', 'transparent', 'error'];

const meta: Meta<typeof Button> = {
  component: Button,
  args: { title: 'Add link' },
  argTypes: {
    type: { control: 'radio', options: variants },
    disabled: { control: 'boolean' },
    isLoading: { control: 'boolean' },
    fullWidth: { control: 'boolean' },
  },
};
export default meta;

type Story = StoryObj<typeof Button>;

export const Basic: Story = {};

/**
 * Each row sets a variant beside its disabled state.
 */
export const Variants: Story = {
  render: () => (
    <View style={{ gap: 12 }}>
      {variants.map((type) => (
        <View key={type} style={{ flexDirection: 'row', gap: 12 }}>
          <Button type={type} title={type} />
          <Button type={type} title="disabled" disabled />
        </View>
      ))}
    </View>
  ),
};

/**
 * The button takes its icons as components, not elements. Defined out here, they keep their
 * identity between renders and don't remount.
 */
const PlusIcon = () => <Icon name="add" size={16} color={ThemedColors.textOnLightContainer} />;
const ArrowIcon = () => <Icon name="arrowRight" size={16} />;

export const Contents: Story = {
  // The last title is much longer than the others, to show what the button does with text that may
  // not fit on one line.
  render: () => (
    <View style={{ gap: 12 }}>
      <Button fullWidth title="Add link" Icon={PlusIcon} />
      <Button fullWidth type="outline" title="Continue" IconRight={ArrowIcon} />
      <Button fullWidth title="Saving" isLoading />
      <Button fullWidth type="outline" title="Alle Änderungen an der Verknüpfung veröffentlichen und weitermachen" />
    </View>
  ),
};
