import { useCallback, useRef, useState } from 'react';
import { useLatest } from '@/core/useLatest';

type Waiting = {
  isWaiting: boolean;
  /** Whether the last run has finished without an error. */
  hasSucceeded: boolean;
  run: () => void;
};

/** Runs an async task, ignoring calls while it is pending. The task shows its own errors. */
export function useWaiting(task?: () => unknown): Waiting {
  const [state, setState] = useState<'idle' | 'waiting' | 'succeeded'>('idle');
  const isRunning = useRef(false);
  const latest = useLatest(task);

  const run = useCallback(() => {
    if (isRunning.current) return;
    isRunning.current = true;
    setState('waiting');
    const finishAs = (outcome: typeof state) => () => {
      isRunning.current = false;
      setState(outcome);
    };
    const work = async () => latest.current?.();
    work().then(finishAs('succeeded'), finishAs('idle'));
  }, [latest]);

  return { isWaiting: state === 'waiting', hasSucceeded: state === 'succeeded', run };
}
