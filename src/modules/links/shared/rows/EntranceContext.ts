import { createContext } from 'react';

/** Tells a new row whether the list is just appearing: then its rows enter one after another. Later ones show at once. */
export const EntranceContext = createContext<() => boolean>(() => false);
