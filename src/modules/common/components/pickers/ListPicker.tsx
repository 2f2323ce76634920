import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { platform } from '@/platform/device';
import { ChoicePicker } from './ChoicePicker';
import type { Choice } from './choices';
import { SelectableInput } from './SelectableInput';

type Props = {
  options: readonly Choice[];
  /** The selected value. Despite the name it is controlled: it changes only when the caller passes a new one. */
  defaultValue?: string;
  onChange?: (value: string) => void;
  title?: string;
  placeholder?: string;
  'aria-label'?: string;
  disabled?: boolean;
  height?: number;
  /** Of the list that opens. */
  testID?: string;
};

/** A single-select field. */
export function ListPicker({
  options,
  defaultValue = '',
  onChange,
  title = '',
  placeholder = '',
  'aria-label': ariaLabel = '',
  disabled = false,
  height,
  testID,
}: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const selected = options.find((option) => option.value === defaultValue);
  const emptyChoice = { value: '', label: placeholder || t('uiMobile:ListPicker.noChoice') };

  function open() {
    // On phones a press doesn't blur a text field, whose edit would stay open behind the picker.
    Keyboard.dismiss();
    setIsOpen(true);
  }

  return (
    <>
      <SelectableInput
        value={selected?.label}
        placeholder={placeholder}
        aria-label={ariaLabel || title}
        disabled={disabled}
        onPress={open}
        activeOpacity={1}
        paddingVertical={7}
        height={height}
        testID="picker"
      />
      <ChoicePicker
        isOpen={isOpen}
        options={platform === 'android' ? [emptyChoice, ...options] : options}
        value={selected?.value ?? ''}
        title={title}
        aria-label={ariaLabel || title}
        onChoose={(value) => value !== '' && onChange?.(value)}
        onClose={() => setIsOpen(false)}
        testID={testID}
      />
    </>
  );
}
