import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useUserStore } from '@/core/user/UserStore';
import { createListeners } from '@/platform/listeners';
import { onConnected } from '@/platform/networkState';
import { untilFresh } from '@/services/graphql/queue';
import { createForm } from './createForm';
import type { FormOptions } from './formOptions';

const recordsRefreshed = createListeners();

/** What couldn't be saved may be sent again now, if the records still hold what it was to replace. */
const announceRefresh = () =>
  void untilFresh()
    // The components render the new records first.
    .then(() => setTimeout(recordsRefreshed.emit, RENDERING_MS))
    .catch(() => undefined);
onConnected(announceRefresh);

const RENDERING_MS = 100;

/**
 * Binds a form to a component. Another account or record gets a new form; the old one keeps the `save` that it had, so
 * what is left of its work can only reach its own record.
 */
export function useFormState<Values extends object>(options: FormOptions<Values>) {
  const account = useUserStore((state) => state.user?.selectedAccount?.uuid);
  const key = `${account}/${options.recordId}`;
  const [current, setCurrent] = useState(() => ({ key, form: createForm(options) }));
  if (current.key !== key) setCurrent({ key, form: createForm(options) });
  const { form } = current;

  useLayoutEffect(() => form.setOptions(options));
  useEffect(() => form.close, [form]);
  useEffect(() => recordsRefreshed.add(form.retry), [form]);

  return { form, state: useStore(form.store) };
}
