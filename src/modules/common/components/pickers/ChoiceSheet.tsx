/*
 * Shows the options on a wheel in an action sheet with cancel and save buttons. Turning the wheel
 * only records a draft in a ref, and the caller hears of it when the user saves. Closing drops the
 * draft, so the next opening starts from the caller's value.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { PromptActionSheet } from '../actionSheet/PromptActionSheet';
import type { Choice, ChoicePickerProps } from './choices';
import { Wheel } from './Wheel';
import { WheelBox } from './WheelBox';

export function ChoiceSheet({ isOpen, value, title, onChoose, onClose, ...wheel }: ChoicePickerProps) {
  const { t } = useTranslation();
  // An empty value falls back to the first option, so saving without turning the wheel chooses
  // that one. Without options it is an empty string.
  const initialValue = value || (wheel.options[0]?.value ?? '');
  // Stays undefined until the wheel is turned. A ref is enough, since nothing here renders the
  // draft.
  const draft = useRef<string>(undefined);

  return (
    <PromptActionSheet
      isVisible={isOpen}
      headerText={title}
      cancelText={t('Global:cancel')}
      confirmText={t('Global:save')}
      onCancel={(close) => close()}
      onConfirm={(close) => {
        // Reads the draft before closing, because `onClose` clears it.
        onChoose(draft.current ?? initialValue);
        close();
      }}
      onClose={() => {
        // Otherwise a cancelled choice would be reported by a later save in which the wheel wasn't
        // touched.
        draft.current = undefined;
        onClose();
      }}
    >
      <ChoiceWheel {...wheel} value={initialValue} onChange={(next) => (draft.current = next)} />
    </PromptActionSheet>
  );
}

type WheelProps = {
  options: readonly Choice[];
  value: string;
  onChange: (value: string) => void;
  'aria-label'?: string;
  testID?: string;
};

/** Has its own state because the sheet renders in another route, and gets new props only after a delay. */
function ChoiceWheel({ options, value: initialValue, onChange, 'aria-label': ariaLabel = '', testID }: WheelProps) {
  // Takes the prop only when mounting. Later changes to it don't move the wheel.
  const [value, setValue] = useState(initialValue);
  return (
    <WheelBox>
      <Wheel
        options={options}
        value={value}
        onChange={(next) => {
          // The state moves the wheel at once, while `onChange` records the draft for the save
          // button.
          setValue(next);
          onChange(next);
        }}
        label={ariaLabel}
        style={styles.wheel}
        testID={testID}
      />
    </WheelBox>
  );
}

const styles = StyleSheet.create({ wheel: { flex: 1 } });
