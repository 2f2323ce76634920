import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { sessionEnded } from '@/core/session/events';
import { Networking } from '../Networking';
import { AuthClient, Cancelled, Refused } from './AuthClient';
import { AuthTokenStore, type Tokens } from './AuthTokenStore';
import { TokenUtils } from './TokenUtils';

const STARTUP_REFRESH_WAIT_MS = 2000;

let refreshing: { refreshToken: string; renewal: Promise<string | undefined> } | undefined;

/** Sign-in, sign-out, and the access token for requests. */
export const Authentication = {
  /** Restores the stored tokens. A slow refresh continues in the background while the app starts. */
  async initialise(): Promise<void> {
    const tokens = await AuthTokenStore.initialise();
    if (!tokens || !TokenUtils.isExpired(tokens.accessToken)) return;
    // `renew` reports a failure, and the next request tries again.
    await waitAtMost(refresh(tokens), STARTUP_REFRESH_WAIT_MS);
  },

  isAuthenticated: (): boolean => AuthTokenStore.hasTokens(),

  /** Calls the listener whenever the tokens change, even on a refresh. Returns the unsubscribe function. */
  onAuthStateChange: (listener: (isAuthenticated: boolean) => void): (() => void) =>
    AuthTokenStore.subscribe(() => listener(AuthTokenStore.hasTokens())),

  login: (locale: string): Promise<void> => authRunner(() => AuthClient.login(locale)),

  signUp: (username: string | undefined, locale: string): Promise<void> =>
    authRunner(() => AuthClient.signUp(username, locale)),

  /**
   * Ends the session and clears the user's data, even if a step fails. With `cancellable`, the user can abort it by
   * closing the browser step on Android.
   */
  async logout({ cancellable = false } = {}): Promise<void> {
    if (!cancellable) {
      await endSession();
      await AuthClient.logout().catch(handleAuthError);
      return;
    }
    try {
      await AuthClient.logout();
    } catch (error) {
      if (error instanceof Cancelled) return;
      handleAuthError(error);
    }
    await endSession();
  },

  /** The token to send, refreshed first if it has expired. Undefined when signed out. */
  async getAccessTokenForRequest(): Promise<string | undefined> {
    const tokens = AuthTokenStore.getTokens();
    if (!tokens) return undefined;
    return TokenUtils.isExpired(tokens.accessToken) ? refresh(tokens) : tokens.accessToken;
  },

  /**
   * The token to send instead of one that the service has refused, refreshed unless that has happened since. Undefined
   * when signed out, also by a refused refresh.
   */
  async replaceAccessToken(refused: string): Promise<string | undefined> {
    const tokens = AuthTokenStore.getTokens();
    return tokens?.accessToken === refused ? refresh(tokens) : tokens?.accessToken;
  },
};

async function authRunner(action: () => Promise<Tokens>): Promise<void> {
  void Networking.isInternetReachable();
  try {
    await AuthTokenStore.setTokens(await action());
  } catch (error) {
    handleAuthError(error);
  }
}

/** Concurrent callers share one refresh request. */
function refresh(tokens: Tokens): Promise<string | undefined> {
  const { refreshToken } = tokens;
  if (refreshing?.refreshToken === refreshToken) return refreshing.renewal;
  const renewal = renew(tokens).finally(() => {
    if (refreshing?.renewal === renewal) refreshing = undefined;
  });
  refreshing = { refreshToken, renewal };
  return renewal;
}

async function renew({ refreshToken }: Tokens): Promise<string | undefined> {
  const isCurrent = () => AuthTokenStore.getTokens()?.refreshToken === refreshToken;
  try {
    const renewed = await AuthClient.refresh(refreshToken);
    if (!isCurrent()) return undefined;
    AuthTokenStore.renewTokens(renewed).catch(handleAuthError);
    return renewed.accessToken;
  } catch (error) {
    if (!(error instanceof Refused && error.reason === 'invalid_grant')) {
      CrashReporting.captureError(error);
      throw error;
    }
    if (isCurrent()) await endSession();
    return undefined;
  }
}

function waitAtMost(work: Promise<unknown>, milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(finish, milliseconds);
    work.then(finish, finish);
  });
}

async function endSession(): Promise<void> {
  await AuthTokenStore.clearTokens().catch(handleAuthError);
  await sessionEnded.emit();
}

function handleAuthError(error: unknown): void {
  if (!(error instanceof Cancelled)) CrashReporting.captureError(error);
}
