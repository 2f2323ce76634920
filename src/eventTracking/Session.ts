import { MINUTE } from '@/core/durations';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { randomId } from '@/platform/random';

const IDLE_TIMEOUT_MS = 30 * MINUTE;

type AnalyticsSession = { id: string; start: number; expiry: number };

let session: AnalyticsSession | undefined;
let loading: Promise<void> | undefined;

/** The analytics session ends after 30 minutes without an event. It survives restarts and sign-outs. */
export const Session = {
  /** Returns the session for an event at this time, and extends it. */
  async at(time: number): Promise<{ id: string; start: number }> {
    await (loading ??= load().catch(ignoreStorageError));
    if (!session || time > session.expiry) session = begin(time);
    session.expiry = Math.max(session.expiry, time + IDLE_TIMEOUT_MS);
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
  void AsyncStorage.setItem(key, String(value)).catch(ignoreStorageError);

/** If storage fails, the session lives in memory only and events are still sent. */
const ignoreStorageError = () => undefined;

function begin(start: number): AnalyticsSession {
  const id = randomId();
  store(AsyncStorageKeys.SessionId, id);
  store(AsyncStorageKeys.SessionStart, start);
  return { id, start, expiry: start };
}
