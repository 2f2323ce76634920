/*
 * Shows the radio button in its separate states and as part of an option list. Each story renders
 * a small component that holds the selection in its own state, because the controls only report
 * presses and draw what they are given.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { OptionList } from './OptionList';
import { RadioButton } from './RadioButton';

const meta: Meta<typeof RadioButton> = { component: RadioButton };
export default meta;

function Choices() {
  const [choice, setChoice] = useState('classic');
  // One setter serves the group. The disabled buttons receive it too, but they can't be pressed,
  // so "a" and "b" never become the choice.
  const shared = { onChange: setChoice };
  return (
    <View role="radiogroup" style={{ gap: 16 }}>
      <RadioButton {...shared} label="Classic" value="classic" checked={choice === 'classic'} />
      <RadioButton
        {...shared}
        label="Featured"
        value="featured"
        checked={choice === 'featured'}
        leftComponent={<Icon name="star" size={18} />}
      />
      <RadioButton {...shared} label="Disabled" value="a" disabled />
      <RadioButton {...shared} label="Disabled and checked" value="b" disabled checked />
    </View>
  );
}

function Ages() {
  const [age, setAge] = useState('18');
  // '18' becomes { value: '18', label: '18+' }.
  const options = ['18', '21', '25'].map((value) => ({ value, label: `${value}+` }));
  return <OptionList options={options} selected={age} onSelect={setAge} />;
}

export const List: StoryObj<typeof RadioButton> = { render: () => <Ages /> };

export const States: StoryObj<typeof RadioButton> = { render: () => <Choices /> };
