import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** What Android's back action and a keyboard's Escape do while the component shows. The one mounted last answers. */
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
