import { useEffect, useState } from 'react';

/** In milliseconds. */
const PATIENCE = 400;

/**
 * Keeps the last value for a moment after it has gone. A new one that arrives in time replaces it directly, where a
 * placeholder in between would flicker.
 */
export function useLingering<Value>(value: Value | undefined): Value | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);

  const isGone = value === undefined;
  useEffect(() => {
    if (!isGone) return undefined;
    const timer = setTimeout(() => setLast(undefined), PATIENCE);
    return () => clearTimeout(timer);
  }, [isGone]);

  return value ?? last;
}
