import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useStoreItems } from '@/modules/shop/shared/useStoreItems';
import { usePageChangedAt } from '../shared/pageChanges';

/** The service needs a moment before it serves the changed page. */
const CHANGE_DELAY = 1000;

/** Changes whenever the page may look different: after a change here or in the shop, and when the tab regains focus. */
export function useReloadKey(): number {
  const [reloads, setReloads] = useState(0);
  const reload = useCallback(() => setReloads((count) => count + 1), []);

  const changedAt = usePageChangedAt();
  const loadedChange = useRef(changedAt);
  useEffect(() => {
    if (changedAt === loadedChange.current) return;
    const timer = setTimeout(() => {
      loadedChange.current = changedAt;
      reload();
    }, CHANGE_DELAY);
    return () => clearTimeout(timer);
  }, [changedAt, reload]);

  const { posts, items } = useStoreItems();
  const shop = posts && items && `${posts.length} ${items.length}`;
  const loadedShop = useRef(shop);
  useEffect(() => {
    if (!shop || shop === loadedShop.current) return;
    // The first response is what the page shows already.
    if (loadedShop.current) reload();
    loadedShop.current = shop;
  }, [shop, reload]);

  const hasBeenFocused = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenFocused.current) reload();
      hasBeenFocused.current = true;
    }, [reload]),
  );

  return reloads;
}
