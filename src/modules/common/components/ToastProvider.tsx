import { useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { registerToastLayer, type ToastOptions } from '@/core/handles/toast';
import { ToastView } from './ToastView';

type State = {
  options: ToastOptions;
  isShown: boolean;
  /** Counts the toasts that entered: one that follows another at once must not inherit its timer, or the lack of one. */
  entries: number;
};

const hidden = (state: State): State => ({ ...state, isShown: false });

/** Draws the toasts of the whole app above its content. A screen presented above the others brings one of its own. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toast, setToast] = useState<State>({ options: {}, isShown: false, entries: 0 });

  // Before the effects of the screens, which may want to show something at once.
  useLayoutEffect(
    () =>
      registerToastLayer({
        show: (options) =>
          setToast(({ isShown, entries }) => ({ options, isShown: true, entries: isShown ? entries : entries + 1 })),
        hide: () => setToast(hidden),
      }),
    [],
  );

  return (
    <>
      {children}
      <ToastView
        key={toast.entries}
        {...toast.options}
        isNotificationShown={toast.isShown}
        onHide={() => setToast(hidden)}
      />
    </>
  );
}
