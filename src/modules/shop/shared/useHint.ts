import { useCallback, useEffect, useId, useState } from 'react';
import { createStore, useStore } from 'zustand';
import { useLogger } from '@/core/monitoring/Logger';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { createListeners } from '@/platform/listeners';
import type { Hint } from './hints';

/** By key, because a screen below may show the same hint. */
const dismissals = createListeners<[key: string]>();

/** A hint, card or tutorial that shows until it is dismissed on this device. Hidden until storage has been read, so it doesn't flash. */
export function useHint({
  key,
  storage = AsyncStorage,
  dismissedAs = 'true',
  showsOnReadError = false,
  readError,
  saveError,
}: Hint) {
  const logger = useLogger();
  const [isVisible, setIsVisible] = useState<boolean>();

  useEffect(() => {
    storage.getItem(key, '').then(
      (stored) => setIsVisible(stored !== dismissedAs),
      (error) => {
        if (readError) logger.error(readError, error);
        setIsVisible(showsOnReadError);
      },
    );
  }, [key, storage, dismissedAs, showsOnReadError, readError, logger]);

  useEffect(
    () =>
      dismissals.add((dismissed) => {
        if (dismissed === key) setIsVisible(false);
      }),
    [key],
  );

  const dismiss = useCallback(() => {
    dismissals.emit(key);
    storage.setItem(key, dismissedAs).catch((error) => {
      if (saveError) logger.error(saveError, error);
    });
  }, [key, storage, dismissedAs, saveError, logger]);

  return {
    isVisible: isVisible ?? false,
    /** Whether storage has been read. */
    isKnown: isVisible !== undefined,
    dismiss,
  };
}

/** A sheet that has just closed may be about to open a screen. */
const PAUSE_MS = 300;

const dueHints = createStore<readonly string[]>(() => []);

/** Lets hints that cover a tab show one at a time, in the order in which they fall due. */
export function useHintTurn(isDue: boolean): boolean {
  const id = useId();
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => dueHints.setState((due) => [...due, id], true), PAUSE_MS);
    return () => {
      clearTimeout(timer);
      dueHints.setState((due) => due.filter((other) => other !== id), true);
    };
  }, [id, isDue]);
  return useStore(dueHints, ([first]) => first === id) && isDue;
}
