import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';
import { onAppBackgrounded } from '@/core/appState';
import { useUserStore } from '@/core/user/UserStore';
import { createListeners } from '@/platform/listeners';
import { onConnected } from '@/platform/networkState';
import { createForm, type FormOptions } from './createForm';

const connected = createListeners();
onConnected(connected.emit);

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
  useEffect(() => connected.add(form.retry), [form]);
  // The system may end the app, or the user select another account on the web.
  useEffect(() => {
    const subscription = onAppBackgrounded(form.saveTyped);
    return () => subscription.remove();
  }, [form]);

  return { form, state: useStore(form.store) };
}
