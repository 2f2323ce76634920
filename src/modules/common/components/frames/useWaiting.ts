import { useCallback, useEffect, useRef, useState } from 'react';

type Waiting = {
  isWaiting: boolean;
  /** Whether the task has ended, and well the last time. */
  hasSucceeded: boolean;
  run: () => void;
};

/** Runs a task that takes a while, one at a time. To tell the user of a failure is the task's own business. */
export function useWaiting(task?: () => unknown): Waiting {
  const [state, setState] = useState<'idle' | 'waiting' | 'succeeded'>('idle');
  const isRunning = useRef(false);
  const latest = useRef(task);
  useEffect(() => {
    latest.current = task;
  });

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
  }, []);

  return { isWaiting: state === 'waiting', hasSucceeded: state === 'succeeded', run };
}
