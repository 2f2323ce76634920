import { useEffect, useEffectEvent } from 'react';

const handlers: (() => void)[] = [];

export function useDismissKey(onDismiss: () => void, isActive = true): void {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!isActive) return;
    const handler = () => dismiss();
    handlers.push(handler);
    return () => void handlers.splice(handlers.indexOf(handler), 1);
  }, [isActive]);
}

if (typeof window !== 'undefined') {
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented) handlers.at(-1)?.();
  });
}
