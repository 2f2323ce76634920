/*
 * Shows the pickers in Storybook with sample data: a form of fields, which two more stories reuse,
 * and the wheels and dialogs on their own. The form keeps its choices in state and passes them
 * back to the controlled fields, while the standalone pickers get empty callbacks.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { ChoiceDialog } from './ChoiceDialog';
import { DateInput } from './DateInput';
import { DateWheel } from './DateWheel';
import { ListPicker } from './ListPicker';
import { TimezonePicker } from './TimezonePicker';

const meta: Meta = { title: 'Pickers' };
export default meta;

/**
 * The ages 12 to 99: the last index, 87, gives 99.
 */
const ages = Array.from({ length: 88 }, (_, index) => String(index + 12)).map((age) => ({ label: age, value: age }));

/**
 * Both date fields share `zone`, so choosing another one changes the times they show but not their
 * instants. "End time" has a fixed date and no `onChange`, so it returns to that date after
 * saving.
 */
function ScheduleFields() {
  const [date, setDate] = useState<number>();
  const [zone, setZone] = useState('Europe/London');
  const [age, setAge] = useState('18');
  return (
    <View>
      <DateInput title="Start time" date={date} timezone={zone} onChange={setDate} titleMarginTop={0} />
      <DateInput title="End time" date={Date.UTC(2027, 6, 4, 12)} timezone={zone} />
      <TimezonePicker title="Timezone" timezone={zone} onChange={setZone} />
      <View style={{ marginTop: 32, gap: 12 }}>
        <ListPicker options={ages} defaultValue={age} title="Minimum age" onChange={setAge} />
        <ListPicker options={ages} title="Minimum age" placeholder="Select age" />
        <ListPicker options={ages} defaultValue="21" disabled />
      </View>
    </View>
  );
}

export const Fields: StoryObj = { render: () => <ScheduleFields /> };

/**
 * `pressFirst` holds the title of a field in the form.
 */
export const ChoosingADate: StoryObj = { ...Fields, parameters: { pressFirst: 'End time' } };

export const ChoosingAZone: StoryObj = { ...Fields, parameters: { pressFirst: 'Timezone' } };

/**
 * `Date.UTC` counts months from 0, so 2 is March.
 */
const start = Date.UTC(2027, 2, 20, 9, 30);

export const Wheels: StoryObj = {
  render: () => (
    <DateWheel
      instant={start}
      zone="Europe/London"
      range={{ earliest: start, latest: Date.UTC(2028, 2, 20) }}
      locale="en"
      onChange={() => {}}
    />
  ),
};

export const Choices: StoryObj = {
  render: () => <ChoiceDialog isOpen options={ages} value="18" onChoose={() => {}} onClose={() => {}} />,
  parameters: { layout: 'fullscreen' },
};

/**
 * The first four ages are 12 to 15, so the selected row is the last one.
 */
export const FewChoices: StoryObj = {
  render: () => <ChoiceDialog isOpen options={ages.slice(0, 4)} value="15" onChoose={() => {}} onClose={() => {}} />,
};
