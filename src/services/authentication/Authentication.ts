import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { sessionEnded } from '@/core/session/moments';
import { Networking } from '../Networking';
import { AuthClient, Cancelled, Refused } from './AuthClient';
import { AuthTokenStore, type Tokens } from './AuthTokenStore';
import { TokenUtils } from './TokenUtils';

const START_WAITS_FOR = 2000;

let refreshing: { refreshToken: string; renewal: Promise<string | undefined> } | undefined;

/** Who is signed in, and the token that proves it to the service. */
export const Authentication = {
  /** Loads the tokens of an earlier run. A refresh that takes long goes on while the app starts. */
  async initialise(): Promise<void> {
    const tokens = await AuthTokenStore.initialise();
    if (!tokens || !TokenUtils.isExpired(tokens.accessToken)) return;
    // A failure is reported where it happens, and the next request tries again.
    await settledOrLate(refresh(tokens), START_WAITS_FOR);
  },

  isAuthenticated: (): boolean => AuthTokenStore.hasTokens(),

  /** Tells of every write of the tokens, also of a mere refresh. Gives the end of the subscription. */
  onAuthStateChange: (listener: (isAuthenticated: boolean) => void): (() => void) =>
    AuthTokenStore.subscribe(() => listener(AuthTokenStore.hasTokens())),

  login: (locale: string): Promise<void> => authRunner(() => AuthClient.login(locale)),

  signUp: (username: string | undefined, locale: string): Promise<void> =>
    authRunner(() => AuthClient.signUp(username, locale)),

  /**
   * Ends the session; nothing of the user stays, whichever step fails. Only a log-out that the user chose can be taken
   * back, by closing the browser step on Android.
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

  /** The token to send, refreshed first when it has expired; nothing when signed out. */
  async getAccessTokenForRequest(): Promise<string | undefined> {
    const tokens = AuthTokenStore.getTokens();
    if (!tokens) return undefined;
    return TokenUtils.isExpired(tokens.accessToken) ? refresh(tokens) : tokens.accessToken;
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

/** One refresh serves everybody who waits for it. */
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

function settledOrLate(work: Promise<unknown>, milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    const goOn = () => {
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(goOn, milliseconds);
    work.then(goOn, goOn);
  });
}

async function endSession(): Promise<void> {
  await AuthTokenStore.clearTokens().catch(handleAuthError);
  await sessionEnded.emit();
}

function handleAuthError(error: unknown): void {
  if (!(error instanceof Cancelled)) CrashReporting.captureError(error);
}
