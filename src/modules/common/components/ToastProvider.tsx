import { useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { registerToastLayer, type ToastOptions } from '../../../core/handles/toast';
import { ToastView } from './ToastView';

/** Draws the toasts of the whole app above its content. A screen presented above the others brings one of its own. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [options, setOptions] = useState<ToastOptions>({});
  const [isShown, setIsShown] = useState(false);

  // Before the effects of the screens, which may want to show something at once.
  useLayoutEffect(
    () =>
      registerToastLayer({
        show: (next) => {
          setOptions(next);
          setIsShown(true);
        },
        hide: () => setIsShown(false),
      }),
    [],
  );

  return (
    <>
      {children}
      <ToastView {...options} isNotificationShown={isShown} onHide={() => setIsShown(false)} />
    </>
  );
}
