import type { FormOptions, SaveResult } from './formOptions';
import { shownValues } from './formState';
import { useFormState } from './useFormState';

type Options<Value> = Pick<FormOptions<unknown>, 'recordId' | 'hasOwnQueue'> & {
  /** What the service holds. Leave out a default that is only displayed, so that choosing it counts as a change. */
  saved: Value;
  /** Reports its own failures, as `saveChange` does. */
  save: (value: Value) => Promise<SaveResult<{ value: Value }>>;
};

/**
 * A switch or a group of options that saves by itself. The choice shows at once and rolls back if it is refused; of
 * several quick ones the last is stored. In a list that recycles its cells, pass `recordId`.
 */
export function useChoice<Value>({ saved, save, ...options }: Options<Value>) {
  const record = { value: saved };
  const { form, state } = useFormState({
    ...options,
    saved: record,
    save: ({ value }) => save(value),
    autosave: 'field',
  });

  return {
    value: shownValues(state, record).value,
    isSaving: state.pending.length > 0,
    choose: (value: Value) => form.commit('value', value),
  };
}
