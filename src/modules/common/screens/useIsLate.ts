import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** How long it takes at least to find something on a screen that has just opened, and to press it. */
const AIMING_MS = 500;

type Options = {
  /** Whether the creator sees what would move. */
  isOpen: boolean;
  /** How long it may still come after each opening. */
  patience: number;
};

/**
 * For something that would push or replace what a finger is about to press: if it isn't due in time, it waits for the next
 * visit.
 */
export function useIsLate(isDue: boolean, { isOpen, patience }: Options): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isOpen) setIsLate(false);
    if (!isOpen || isDue) return;
    const timer = setTimeout(() => setIsLate(true), patience);
    return () => clearTimeout(timer);
  }, [isDue, isOpen, patience]);
  return isLate;
}

/**
 * Whether something that pushes down what is below it is due, and has come in time after the screen has opened and loaded.
 * If it is late, it waits until the creator returns to the screen.
 */
export function useInTime(isDue: boolean, hasLoaded = true): boolean {
  const isFocused = useIsFocused();
  const isLate = useIsLate(isDue, { isOpen: isFocused && hasLoaded, patience: AIMING_MS });
  return isDue && !isLate;
}
