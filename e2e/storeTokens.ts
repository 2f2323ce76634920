import type { Page } from '@playwright/test';
import { createCipheriv, createHash, randomBytes } from 'node:crypto';
import type { Tokens } from '../service/base/sessions.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../service/settings.ts';

/**
 * Puts tokens where the app keeps them (`TokenStorage`), so that it starts signed in when this tab opens it. They are
 * written once and not by an init script, which would undo a token refresh or a log-out at the next reload.
 */
export async function storeTokens(page: Page, appUrl: string, { accessToken, refreshToken }: Tokens): Promise<void> {
  if (!refreshToken) throw new Error('The app ignores an access token without a refresh token');
  const entries = { AccessToken_v1: encrypt(accessToken), RefreshToken_v1: encrypt(refreshToken) };

  // Session storage can only be written from a page of the same origin.
  const blankPage = new URL('/blank', appUrl).href;
  await page.route(blankPage, (route) => route.fulfill({ contentType: 'text/html', body: '' }), { times: 1 });
  await page.goto(blankPage);
  await page.evaluate((tokens) => {
    for (const [key, token] of Object.entries(tokens)) sessionStorage.setItem(key, JSON.stringify(token));
  }, entries);
}

/** The format of `openssl enc -aes-256-cbc -md md5 -base64`. The app's `TokenEncryption` can't be loaded in Node. */
function encrypt(token: string): string {
  const passphrase = Buffer.from(settingsFor(DEFAULT_ORIGIN).CRYPTO_PASSPHRASE);
  const salt = randomBytes(8);
  const digestAfter = (previous: Buffer) => createHash('md5').update(previous).update(passphrase).update(salt).digest();
  const first = digestAfter(Buffer.alloc(0));
  const second = digestAfter(first);
  const cipher = createCipheriv('aes-256-cbc', Buffer.concat([first, second]), digestAfter(second));
  return Buffer.concat([Buffer.from('Salted__'), salt, cipher.update(token), cipher.final()]).toString('base64');
}
