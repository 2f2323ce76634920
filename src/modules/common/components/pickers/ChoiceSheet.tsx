import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { PromptActionSheet } from '../actionSheet/PromptActionSheet';
import type { Choice, ChoicePickerProps } from './choices';
import { Wheel } from './Wheel';
import { WheelBox } from './WheelBox';

export function ChoiceSheet({ isOpen, value, title, onChoose, onClose, ...wheel }: ChoicePickerProps) {
  const { t } = useTranslation();
  const first = value || (wheel.options[0]?.value ?? '');
  const [turnedTo, setTurnedTo] = useState<string>();

  return (
    <PromptActionSheet
      isVisible={isOpen}
      headerText={title}
      cancelText={t('Global:cancel')}
      confirmText={t('Global:save')}
      onCancel={(close) => close()}
      onConfirm={(close) => {
        onChoose(turnedTo ?? first);
        close();
      }}
      onClose={() => {
        setTurnedTo(undefined);
        onClose();
      }}
    >
      <ChoiceWheel {...wheel} value={first} onChange={setTurnedTo} />
    </PromptActionSheet>
  );
}

type WheelProps = {
  options: readonly Choice[];
  value: string;
  onChange: (value: string) => void;
  accessibilityLabel?: string;
  testID?: string;
};

/** The sheet stands apart from the field that opened it, so the wheel keeps its own place. */
function ChoiceWheel({ options, value: first, onChange, accessibilityLabel = '', testID }: WheelProps) {
  const [value, setValue] = useState(first);
  return (
    <WheelBox>
      <Wheel
        options={options}
        value={value}
        onChange={(next) => {
          setValue(next);
          onChange(next);
        }}
        label={accessibilityLabel}
        style={styles.wheel}
        testID={testID}
      />
    </WheelBox>
  );
}

const styles = StyleSheet.create({ wheel: { flex: 1 } });
