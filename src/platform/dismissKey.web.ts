import { useEffect, useEffectEvent } from 'react';

const waiting: (() => void)[] = [];

export function useDismissKey(onDismiss: () => void, isActive = true): void {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!isActive) return;
    const answer = () => dismiss();
    waiting.push(answer);
    return () => void waiting.splice(waiting.indexOf(answer), 1);
  }, [isActive]);
}

if (typeof window !== 'undefined') {
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented) waiting.at(-1)?.();
  });
}
