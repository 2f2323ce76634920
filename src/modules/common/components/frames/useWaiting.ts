import { useCallback, useEffect, useRef, useState } from 'react';

/** Runs a task that takes a while, one at a time, and tells whether it is running. How it ends is the task's own business. */
export function useWaiting(task?: () => unknown): { isWaiting: boolean; run: () => void } {
  const [isWaiting, setIsWaiting] = useState(false);
  const isRunning = useRef(false);
  const latest = useRef(task);
  useEffect(() => {
    latest.current = task;
  });

  const run = useCallback(() => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsWaiting(true);
    const finish = () => {
      isRunning.current = false;
      setIsWaiting(false);
    };
    const work = async () => latest.current?.();
    work().then(finish, finish);
  }, []);

  return { isWaiting, run };
}
