/*
 * Shows a collapsible section in its usual place, under a checkbox that opens and closes it.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { Checkbox } from './Checkbox';
import { Collapsible } from './Collapsible';
import { FloatingInput } from './fields/FloatingInput';

const meta: Meta<typeof Collapsible> = { component: Collapsible };
export default meta;

/**
 * `isOpen` goes to the checkbox as its default and comes back through `onChange`, so box and
 * section stay in step. It starts open, with the field visible.
 */
function TaxSetting() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View>
      <Checkbox label="Include tax" defaultChecked={isOpen} onChange={setIsOpen} />
      <Collapsible isOpen={isOpen}>
        <View style={{ paddingTop: 16 }}>
          <FloatingInput label="Tax rate" value="8" />
        </View>
      </Collapsible>
    </View>
  );
}

export const UnderACheckbox: StoryObj<typeof Collapsible> = { render: () => <TaxSetting /> };
