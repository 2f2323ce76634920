import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { usePageChangedAt } from '../shared/pageChanges';

/** The service needs a moment before it serves the changed page. */
const CHANGE_DELAY = 1000;

/** Changes whenever the page may look different: after a change, and when the tab regains focus. */
export function useReloadKey(): number {
  const navigation = useNavigation();
  const [reloads, setReloads] = useState(0);
  const reload = useCallback(() => setReloads((count) => count + 1), []);

  const changedAt = usePageChangedAt();
  const loadedChange = useRef(changedAt);
  useEffect(() => {
    if (changedAt === loadedChange.current) return;
    const timer = setTimeout(() => {
      loadedChange.current = changedAt;
      // Behind another screen, the page would load only to load again at the return.
      if (navigation.isFocused()) reload();
    }, CHANGE_DELAY);
    return () => clearTimeout(timer);
  }, [changedAt, reload, navigation]);

  const hasBeenFocused = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenFocused.current) reload();
      hasBeenFocused.current = true;
    }, [reload]),
  );

  return reloads;
}
