import { createContext } from 'react';

/** Tells a new row whether the list is just appearing: then its rows enter one after another. Later ones show at once. */
export const EntranceContext = createContext<() => boolean>(() => false);

/** Lasts until the list has drawn its first screenful. */
export function createEntrance() {
  let isRunning = true;
  return {
    isRunning: () => isRunning,
    end: () => {
      isRunning = false;
    },
  };
}
