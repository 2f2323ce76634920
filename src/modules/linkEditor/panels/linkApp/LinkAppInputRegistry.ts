/*
 * Maps the input types of a definition to the components that render them. The panel first asks
 * whether a whole definition can be rendered, and each field later asks for its own component.
 */
import type { ComponentType } from 'react';
import { isValueOf } from '@/api/enumeration';
import { SettingsElementInput } from '@/modules/links/shared/linkApps/constants';
import type { LinkAppSettings, LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { FileFormInput } from './files/FileFormInput';
import type { InputProps } from './InputProps';
import { ArrayFormInput } from './list/ArrayFormInput';
import { RadioFormInput, SwitchFormInput, TextAreaFormInput, TextFormInput } from './simpleInputs';

const inputs: Partial<Record<SettingsElementInput, ComponentType<InputProps>>> = {
  text: TextFormInput,
  number: TextFormInput,
  url: TextFormInput,
  textarea: TextAreaFormInput,
  radio: RadioFormInput,
  linkBehavior: RadioFormInput,
  embedOption: RadioFormInput,
  switch: SwitchFormInput,
  file: FileFormInput,
  array: ArrayFormInput,
  // The app doesn't show buttons, but the rest of the form works without them.
  button: () => null,
};

/**
 * The type comes from a definition and may be one that the app doesn't know. The result is then
 * undefined.
 */
const getElementInput = ({ inputType }: LinkAppSettingsElement) =>
  isValueOf(SettingsElementInput, inputType) ? inputs[inputType] : undefined;

export const LinkAppInputRegistry = {
  getElementInput,
  // One unknown input is enough to refuse the whole definition. Without elements it is true, and
  // buttons pass because they have an entry.
  canRenderInputs: ({ elements = [] }: LinkAppSettings): boolean => elements.every(getElementInput),
};
