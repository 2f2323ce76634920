/*
 * Keeps each token under its own key, encrypting on `set` and decrypting on `get`, and names that
 * key in the error when a step fails.
 */
import { credentials } from '@/platform/credentials';
import { TokenEncryption } from './TokenEncryption';

const entry = (key: string) => ({
  key,

  get: () =>
    withErrorContext(`Failed to get token '${key}'`, async () => {
      const secret = await credentials.get(key);
      // `set` stores the Base64 text as a JSON string. Base64 has no character that JSON escapes,
      // so removing the outer quotes restores it.
      return secret === null ? null : TokenEncryption.decrypt(secret.replace(/^"|"$/g, ''));
    }),

  set: (token: string) =>
    withErrorContext(`Failed to store token '${key}'`, () =>
      credentials.set(key, JSON.stringify(TokenEncryption.encrypt(token))),
    ),

  delete: () => withErrorContext(`Failed to delete token '${key}'`, () => credentials.delete(key)),
});

/** The two tokens, encrypted, in the phone's credential store. */
export const TokenStorage = {
  accessToken: entry('AccessToken_v1'),
  refreshToken: entry('RefreshToken_v1'),
};

async function withErrorContext<Result>(failure: string, run: () => Promise<Result>): Promise<Result> {
  try {
    // Without `await`, a rejection would bypass the `catch` and lose its context.
    return await run();
  } catch (error) {
    throw new Error(`${failure}: ${error instanceof Error ? error.message : String(error)}`, { cause: error });
  }
}
