import { useEffect, useState } from 'react';
import { onAppForegrounded } from '@/core/appState';
import { formatISO } from '../shared/formatISO';
import type { Day } from './analyticsRange';

/** The current day, also after the app has been in the background overnight. */
export function useToday(): Day {
  const [today, setToday] = useState(() => formatISO(Date.now()));
  useEffect(() => {
    const subscription = onAppForegrounded(() => setToday(formatISO(Date.now())));
    return () => subscription.remove();
  }, []);
  return today;
}
