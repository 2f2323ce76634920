import { createStore } from 'zustand/vanilla';
import { TokenStorage } from './TokenStorage';

export type Tokens = { accessToken: string; refreshToken: string };

const store = createStore<Partial<Tokens>>(() => ({}));
let endedSessions = 0;

/** The token pair in memory, mirrored to the credential store. Every write tells the subscribers at once. */
export const AuthTokenStore = {
  subscribe: (listener: () => void) => store.subscribe(listener),

  /** Loads the pair of an earlier run; half a pair counts as none. */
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

  /** Tells one session from the next: what began in another session than the one now is nobody's business any more. */
  session: (): number => endedSessions,

  hasTokens: (): boolean => AuthTokenStore.getTokens() !== undefined,

  /** Begins a session, once its pair is safely kept. */
  async setTokens(tokens: Tokens): Promise<void> {
    if (await keep(tokens)) store.setState(tokens, true);
  },

  /** The new pair counts at once, also when the credential store fails to keep it: the former one may be spent. */
  async renewTokens(tokens: Tokens): Promise<void> {
    store.setState(tokens, true);
    await keep(tokens);
  },

  /** The user counts as signed out at once, also when the credential store fails to forget. */
  async clearTokens(): Promise<void> {
    endedSessions += 1;
    store.setState({}, true);
    await forget();
  },
};

/** Says whether the pair was kept: not when the user signed out while it was being written. */
async function keep({ accessToken, refreshToken }: Tokens): Promise<boolean> {
  const session = endedSessions;
  await TokenStorage.accessToken.set(accessToken);
  await TokenStorage.refreshToken.set(refreshToken);
  if (session === endedSessions) return true;
  await forget();
  return false;
}

const forget = () => Promise.all([TokenStorage.accessToken.delete(), TokenStorage.refreshToken.delete()]);
