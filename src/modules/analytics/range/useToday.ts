import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { toDay, type Day } from './analyticsRange';

/** The current day, also after the app has been in the background overnight. */
export function useToday(): Day {
  const [today, setToday] = useState(() => toDay(Date.now()));
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => setToday(toDay(Date.now())));
    return () => subscription.remove();
  }, []);
  return today;
}
