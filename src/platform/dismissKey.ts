import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Calls `onDismiss` on Android's back action, or Escape in a browser. Only the last one activated is called. */
export function useDismissKey(onDismiss: () => void, isActive = true): void {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
