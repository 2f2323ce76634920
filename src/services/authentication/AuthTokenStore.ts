import { createStore } from 'zustand/vanilla';
import { TokenStorage } from './TokenStorage';

export type Tokens = { accessToken: string; refreshToken: string };

const store = createStore<Partial<Tokens>>(() => ({}));
let endedSessions = 0;

/** The token pair in memory, mirrored to the credential store. Subscribers are notified synchronously. */
export const AuthTokenStore = {
  subscribe: (listener: () => void) => store.subscribe(listener),

  /** Restores the stored tokens. If either is missing, the user is signed out. */
  async initialise(): Promise<Tokens | undefined> {
    const [accessToken, refreshToken] = await Promise.all([
      TokenStorage.accessToken.get(),
      TokenStorage.refreshToken.get(),
    ]);
    if (!accessToken || !refreshToken) return undefined;
    store.setState({ accessToken, refreshToken }, true);
    return { accessToken, refreshToken };
  },

  getTokens(): Tokens | undefined {
    const { accessToken, refreshToken } = store.getState();
    return accessToken && refreshToken ? { accessToken, refreshToken } : undefined;
  },

  /** Changes at every sign-out. Compare it before and after async work to drop the results of an ended session. */
  session: (): number => endedSessions,

  hasTokens: (): boolean => AuthTokenStore.getTokens() !== undefined,

  /** Starts a session, but only after its tokens have been persisted. */
  async setTokens(tokens: Tokens): Promise<void> {
    if (await persist(tokens)) store.setState(tokens, true);
  },

  /** Uses the new tokens at once, even if persisting them fails: the old refresh token may be invalid by now. */
  async renewTokens(tokens: Tokens): Promise<void> {
    store.setState(tokens, true);
    await persist(tokens);
  },

  /** Signs the user out at once, even if deleting the stored tokens fails. */
  async clearTokens(): Promise<void> {
    endedSessions += 1;
    store.setState({}, true);
    await deleteStored();
  },
};

/** Returns false, and deletes the tokens again, if the user signed out during the write. */
async function persist({ accessToken, refreshToken }: Tokens): Promise<boolean> {
  const session = endedSessions;
  await TokenStorage.accessToken.set(accessToken);
  await TokenStorage.refreshToken.set(refreshToken);
  if (session === endedSessions) return true;
  await deleteStored();
  return false;
}

const deleteStored = () => Promise.all([TokenStorage.accessToken.delete(), TokenStorage.refreshToken.delete()]);
