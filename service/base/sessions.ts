import { randomBytes } from 'node:crypto';
import { readJwt, signJwt } from './jwt.ts';
import type { People, User } from './people.ts';
import { unauthorised } from './refusal.ts';

/** What a user has allowed an application to do, for as long as its refresh token lives. */
export type Grant = { user: User; clientId: string; audience: string; scope: string };

/** `refreshToken` is null when the one that the application has stays valid, or when it requested none. */
export type Tokens = { accessToken: string; refreshToken: string | null; expiresIn: number };

type RefreshToken = { grant: Grant; isSpent: boolean };

export type TokenRules = {
  accessTokenSeconds: number;
  /** Whether each refresh returns a new refresh token and spends the old one. */
  rotatesRefreshTokens: boolean;
};

/**
 * Issues and verifies tokens. They expire by the system clock, which the app uses too, so moving the service's clock
 * signs nobody out.
 */
export class Sessions {
  readonly #rules: TokenRules = { accessTokenSeconds: 15 * 60, rotatesRefreshTokens: false };
  readonly #ownRules = new WeakMap<User, Partial<TokenRules>>();
  readonly #key = randomBytes(32);
  readonly #refreshTokens = new Map<string, RefreshToken>();
  /** The last access token that was declared expired, by user. */
  readonly #expiredUpTo = new WeakMap<User, number>();
  #lastNumber = 0;
  readonly #issuer: string;
  readonly #people: People;

  constructor(issuer: string, people: People) {
    this.#issuer = issuer;
    this.#people = people;
  }

  /** The rules for this user's next tokens, or for everybody's. */
  rulesFor(user?: User): TokenRules {
    return { ...this.#rules, ...(user && this.#ownRules.get(user)) };
  }

  setRules(rules: Partial<TokenRules>, user?: User): void {
    if (user) this.#ownRules.set(user, { ...this.#ownRules.get(user), ...rules });
    else Object.assign(this.#rules, rules);
  }

  start(grant: Grant): Tokens {
    const mayRefresh = grant.scope.split(' ').includes('offline_access');
    return this.#issueTokens(grant, mayRefresh ? this.#addRefreshToken(grant) : null);
  }

  /** New tokens, or null when the refresh token is unknown, revoked, spent, a deleted user's or another application's. */
  refresh(refreshToken: string, clientId: string): Tokens | null {
    const known = this.#refreshTokens.get(refreshToken);
    if (!known || known.grant.clientId !== clientId || !this.#people.users.includes(known.grant.user)) return null;
    if (known.isSpent) {
      // Somebody holds a copy of a token that was already exchanged: end the whole grant, as we can't tell who.
      this.#revoke(({ grant }) => grant === known.grant);
      return null;
    }
    if (!this.rulesFor(known.grant.user).rotatesRefreshTokens) return this.#issueTokens(known.grant, null);
    known.isSpent = true;
    return this.#issueTokens(known.grant, this.#addRefreshToken(known.grant));
  }

  /** The user whose access token this is; anything but a valid one is refused. */
  userOf(authorization: string | null): User {
    const token = authorization?.match(/^Bearer (.+)$/)?.[1];
    if (!token) throw unauthorised('JWT Token not found');
    const claims = readJwt(token, this.#key);
    const user = claims && this.#people.users.find(({ uuid }) => uuid === claims.sub);
    if (!claims || !user) throw unauthorised('Invalid JWT Token');
    const isExpired = claims.exp <= Date.now() / 1000 || claims.jti <= (this.#expiredUpTo.get(user) ?? 0);
    if (isExpired) throw unauthorised('Expired JWT Token');
    return user;
  }

  expireAccessTokens(user: User): void {
    this.#expiredUpTo.set(user, this.#lastNumber);
  }

  revokeRefreshTokens(user: User): void {
    this.#revoke(({ grant }) => grant.user === user);
  }

  #revoke(matches: (token: RefreshToken) => boolean): void {
    for (const [text, token] of this.#refreshTokens) if (matches(token)) this.#refreshTokens.delete(text);
  }

  #addRefreshToken(grant: Grant): string {
    const text = randomBytes(32).toString('base64url');
    this.#refreshTokens.set(text, { grant, isSpent: false });
    return text;
  }

  #issueTokens(grant: Grant, refreshToken: string | null): Tokens {
    this.#lastNumber += 1;
    const issuedAt = Math.floor(Date.now() / 1000);
    const expiresIn = this.rulesFor(grant.user).accessTokenSeconds;
    const accessToken = signJwt(
      {
        iss: this.#issuer,
        sub: grant.user.uuid,
        aud: grant.audience,
        azp: grant.clientId,
        scope: grant.scope,
        iat: issuedAt,
        exp: issuedAt + expiresIn,
        jti: this.#lastNumber,
      },
      this.#key,
    );
    return { accessToken, refreshToken, expiresIn };
  }
}
