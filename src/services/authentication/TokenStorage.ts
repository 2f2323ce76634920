import { credentials } from '@/platform/credentials';
import { TokenEncryption } from './TokenEncryption';

const entry = (key: string) => ({
  key,

  get: () =>
    naming(`Failed to get token '${key}'`, async () => {
      const secret = await credentials.get(key);
      return secret === null ? null : TokenEncryption.decrypt(secret.replace(/^"|"$/g, ''));
    }),

  set: (token: string) =>
    naming(`Failed to store token '${key}'`, () =>
      credentials.set(key, JSON.stringify(TokenEncryption.encrypt(token))),
    ),

  delete: () => naming(`Failed to delete token '${key}'`, () => credentials.delete(key)),
});

/** The two tokens as the phone's credential store keeps them, encrypted. */
export const TokenStorage = {
  accessToken: entry('AccessToken_v1'),
  refreshToken: entry('RefreshToken_v1'),
};

async function naming<Result>(failure: string, run: () => Promise<Result>): Promise<Result> {
  try {
    return await run();
  } catch (error) {
    throw new Error(`${failure}: ${error instanceof Error ? error.message : String(error)}`, { cause: error });
  }
}
