import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { randomId } from '@/platform/random';

const ENDS_AFTER = 30 * 60 * 1000;

type AnalyticsSession = { id: string; start: number; expiry: number };

let session: AnalyticsSession | undefined;
let loading: Promise<void> | undefined;

/** The analytics session: events that follow each other within half an hour, across starts of the app and users. */
export const Session = {
  /** The session of an event at this time, which also prolongs it. */
  async at(time: number): Promise<{ id: string; start: number }> {
    await (loading ??= load().catch(goOnWithoutStorage));
    if (!session || time > session.expiry) session = begin(time);
    session.expiry = Math.max(session.expiry, time + ENDS_AFTER);
    store(AsyncStorageKeys.SessionExpiry, session.expiry);
    return { id: session.id, start: session.start };
  },
};

async function load(): Promise<void> {
  const [id, start, expiry] = await Promise.all([
    AsyncStorage.getItem(AsyncStorageKeys.SessionId, ''),
    readTime(AsyncStorageKeys.SessionStart),
    readTime(AsyncStorageKeys.SessionExpiry),
  ]);
  if (id && start && expiry) session = { id, start, expiry };
}

const readTime = async (key: string) => Number(await AsyncStorage.getItem(key, '')) || undefined;

const store = (key: string, value: string | number): void =>
  void AsyncStorage.setItem(key, String(value)).catch(goOnWithoutStorage);

/** A device that can't keep the session has one for each run; its events count all the same. */
const goOnWithoutStorage = () => undefined;

function begin(start: number): AnalyticsSession {
  const id = randomId();
  store(AsyncStorageKeys.SessionId, id);
  store(AsyncStorageKeys.SessionStart, start);
  return { id, start, expiry: start };
}
