import { AsyncStorage } from '@/core/storage/AsyncStorage';

type Change<Item> = (list: readonly Item[]) => readonly Item[];

type StoreList<Item> = {
  key: string;
  get: () => readonly Item[];
  set: (list: readonly Item[]) => void;
};

/**
 * Keeps a store's list on the device. Changes made before the stored list has been read show at once, and are repeated
 * on what was stored: saving them right away would erase it.
 */
export function createStoredList<Item>({ key, get, set }: StoreList<Item>) {
  let isRead = false;
  let reading: Promise<void> | undefined;
  let earlyChanges: Change<Item>[] = [];

  function save() {
    AsyncStorage.setItem(key, JSON.stringify(get())).catch(() => undefined);
  }

  function parse(text: string): readonly Item[] {
    try {
      const list: readonly Item[] = JSON.parse(text);
      return Array.isArray(list) ? list : [];
    } catch {
      return [];
    }
  }

  function receive(stored: readonly Item[]) {
    // Clearing the list makes what was stored obsolete.
    if (isRead) return;
    isRead = true;
    set(earlyChanges.reduce((list, change) => change(list), stored));
    if (earlyChanges.length > 0) save();
    earlyChanges = [];
  }

  function load() {
    reading ??= AsyncStorage.getItem(key, '[]').then(
      (text) => receive(parse(text)),
      () => {
        reading = undefined;
      },
    );
  }

  return {
    load,
    change(change: Change<Item>) {
      set(change(get()));
      if (isRead) return save();
      earlyChanges.push(change);
      load();
    },
    clear() {
      isRead = true;
      earlyChanges = [];
      set([]);
      AsyncStorage.removeItem(key).catch(() => undefined);
    },
  };
}
