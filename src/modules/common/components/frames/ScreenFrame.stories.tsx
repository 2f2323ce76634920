/*
 * Shows a `ScreenFrame` with sixteen text fields and a footer button, for trying out scrolling and
 * the keyboard.
 */
import { useState } from 'react';
import { Button } from '../Button';
import { FloatingInput } from '../fields/FloatingInput';
import { ScreenFrame } from './ScreenFrame';

/**
 * Each field keeps its own value, so typing in one leaves the others alone.
 */
function Field({ label }: { label: string }) {
  const [value, setValue] = useState('');
  return <FloatingInput label={label} value={value} onChange={setValue} />;
}

export default { component: ScreenFrame, parameters: { layout: 'fullscreen' } };

export const LongForm = {
  render: () => (
    <ScreenFrame contentContainerStyle={{ padding: 16, gap: 16 }} footer={<Button fullWidth title="Save" />}>
      {Array.from({ length: 16 }, (_, index) => (
        <Field key={index} label={`Field ${index + 1}`} />
      ))}
    </ScreenFrame>
  ),
};
