/*
 * Turns a token into Base64 text that carries its own salt, and back. Both directions derive the
 * key and IV from the configured passphrase and that salt, so stored tokens become unreadable when
 * the passphrase changes.
 */
import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes } from '@noble/hashes/utils.js';
import { Environment } from '@/core/settings/Environment';
import { randomBytes } from '@/platform/random';

// OpenSSL's salted format: a header, the salt, and the text under AES-256 in CBC mode.
const HEADER = new TextEncoder().encode('Salted__');
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;

export const TokenEncryption = {
  encrypt(text: string): string {
    // A new salt gives a new key and IV, so equal texts encrypt differently.
    const salt = randomBytes(SALT_LENGTH);
    const cipherText = cipherFor(salt).encrypt(new TextEncoder().encode(text));
    return toBase64(concatBytes(HEADER, salt, cipherText));
  },

  decrypt(encrypted: string): string {
    const bytes = fromBase64(encrypted);
    // The salt is bytes 8 to 15, and the cipher text starts at 16.
    const salt = bytes.slice(HEADER.length, HEADER.length + SALT_LENGTH);
    return new TextDecoder().decode(cipherFor(salt).decrypt(bytes.slice(HEADER.length + SALT_LENGTH)));
  },
};

function cipherFor(salt: Uint8Array) {
  const secret = Environment.CRYPTO_PASSPHRASE;
  if (!secret) throw new Error('No passphrase is configured for encrypting tokens');
  const passphrase = new TextEncoder().encode(secret);
  let derived = new Uint8Array();
  let digest = new Uint8Array();
  // Each MD5 digest adds 16 bytes and feeds the next, so three rounds fill the 48 needed: 32 for
  // the key, then 16 for the IV.
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    digest = new Uint8Array(md5(concatBytes(digest, passphrase, salt)));
    derived = new Uint8Array(concatBytes(derived, digest));
  }
  return cbc(derived.slice(0, KEY_LENGTH), derived.slice(KEY_LENGTH, KEY_LENGTH + IV_LENGTH));
}

const toBase64 = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));
const fromBase64 = (text: string): Uint8Array => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
