import type { WheelOption } from './Wheel';

export type Choice = WheelOption<string>;

export type ChoicePickerProps = {
  isOpen: boolean;
  options: readonly Choice[];
  /** The value that is chosen now. */
  value: string;
  title?: string;
  accessibilityLabel?: string;
  onChoose: (value: string) => void;
  /** Runs however the picker goes away. */
  onClose: () => void;
  testID?: string;
};
