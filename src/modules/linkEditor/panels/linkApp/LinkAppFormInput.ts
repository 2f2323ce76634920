import { createElement } from 'react';
import { valueOf } from './formRules';
import type { FormInputProps } from './InputProps';
import { LinkAppInputRegistry } from './LinkAppInputRegistry';

/** Binds an element to a form, and renders the input of its type. */
export function LinkAppFormInput({ form, element, onUploadStart }: FormInputProps) {
  const input = LinkAppInputRegistry.getElementInput(element);
  if (!input) return null;
  const controller = {
    ...form.field(element.id),
    value: valueOf(element, form.values),
    onChange: (value: unknown) => form.set(element.id, value),
    onCommit: (value: unknown) => form.commit(element.id, value),
  };
  return createElement(input, { controller, element, onUploadStart, FormInput: LinkAppFormInput });
}
