import { createHmac, timingSafeEqual } from 'node:crypto';

export type Claims = {
  iss: string;
  /** The user's uuid. */
  sub: string;
  aud: string;
  azp: string;
  scope: string;
  iat: number;
  exp: number;
  /** Serial number of the token. */
  jti: number;
};

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signatureOf = (content: string, key: Buffer) => createHmac('sha256', key).update(content).digest();

export function signJwt(claims: Claims, key: Buffer): string {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${signatureOf(content, key).toString('base64url')}`;
}

/** The claims of a token that this key has signed, or null. The header's `alg` is ignored: only HS256 is used. */
export function readJwt(token: string, key: Buffer): Claims | null {
  const [header, payload, signature, ...rest] = token.split('.');
  if (!header || !payload || !signature || rest.length > 0) return null;
  const expected = signatureOf(`${header}.${payload}`, key);
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
  const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
  return claims;
}
