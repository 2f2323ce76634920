import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';
import { onAppForegrounded } from '@/core/appState';
import { useUserStore } from '@/core/user/UserStore';
import { createListeners } from '@/platform/listeners';
import { onConnected } from '@/platform/networkState';
import { createRetry } from '@/platform/retry';
import { untilFresh } from '@/services/graphql/queue';
import { useIsClosing } from '../components/layers/ClosingGuard';
import { createForm } from './createForm';
import type { FormOptions } from './formOptions';

const recordsRefreshed = createListeners();

/** Texts that got no answer are sent again, unless their records turn out to hold them, or something newer. */
const refreshThenRetry = (): void =>
  void untilFresh().then(() => {
    refreshing.reset();
    // The components render the new records first.
    setTimeout(recordsRefreshed.emit, RENDERING_MS);
  }, refreshing.schedule);
const refreshing = createRetry(refreshThenRetry);
onConnected(refreshThenRetry);
onAppForegrounded(refreshThenRetry);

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

  const isClosing = useIsClosing();
  useLayoutEffect(() => form.setOptions(options, isClosing));
  useEffect(() => form.close, [form]);
  useEffect(() => recordsRefreshed.add(form.retry), [form]);

  return { form, state: useStore(form.store) };
}
