/*
 * Describes the props of a picker that offers labelled string options and reports the chosen one's
 * value.
 */
import type { WheelOption } from './Wheel';

export type Choice = WheelOption<string>;

export type ChoicePickerProps = {
  isOpen: boolean;
  options: readonly Choice[];
  value: string;
  title?: string;
  'aria-label'?: string;
  onChoose: (value: string) => void;
  /** Called however the picker is dismissed. */
  onClose: () => void;
  testID?: string;
};
