/*
 * Connects one element of a definition to its form and renders the matching input. It hands itself
 * on as `FormInput`, so that a list can render the fields of its items in the same way. An element
 * without a known input renders nothing.
 */
import { createElement } from 'react';
import { valueOf } from './formRules';
import type { FormInputProps, InputProps } from './InputProps';
import { LinkAppInputRegistry } from './LinkAppInputRegistry';

/** Binds an element to a form, and renders the input of its type. */
export function LinkAppFormInput({ form, onUpdate, ...props }: FormInputProps) {
  const { element } = props;
  const input = LinkAppInputRegistry.getElementInput(element);
  if (!input) return null;
  const value = valueOf(element, form.values);
  // Also serves as the way out when no `onUpdate` is given: the update is then applied to the
  // value of this render.
  const onCommit = (next: unknown) => form.commit(element.id, next);
  const controller: InputProps['controller'] = {
    ...form.field(element.id),
    value,
    onChange: (next) => form.set(element.id, next),
    onCommit,
    onUpdate: onUpdate ?? ((update) => onCommit(update(value))),
  };
  return createElement(input, { ...props, controller, FormInput: LinkAppFormInput });
}
