import { useLayoutEffect, useReducer, type PropsWithChildren } from 'react';
import { registerToastLayer } from '@/core/handles/toast';
import { FullScreenOverlay } from '@/platform/TopLayer';
import { ToastOutlet } from './layers/ToastOutlet';
import { emptyToastQueue, toastQueueReducer } from './toastQueue';
import { ToastView } from './ToastView';

/** Renders the toasts of the whole app, above every screen, sheet and dialog. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [{ toasts, timerKey }, dispatch] = useReducer(toastQueueReducer, emptyToastQueue);

  // A layout effect, so that screens can show a toast from their first effects.
  useLayoutEffect(
    () =>
      registerToastLayer({
        show: (toast) => dispatch({ type: 'show', toast }),
        hide: () => dispatch({ type: 'hide' }),
      }),
    [],
  );

  return (
    <>
      {children}
      {/* Always mounted: iOS moves VoiceOver's focus to an overlay when it mounts. */}
      <FullScreenOverlay isModal={false}>
        <ToastOutlet />
      </FullScreenOverlay>
      <ToastView
        {...toasts[0]}
        isNotificationShown={toasts.length > 0}
        timerKey={timerKey}
        onHide={() => dispatch({ type: 'expire' })}
      />
    </>
  );
}
