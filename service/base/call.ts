import { keyOf, type Account, type User } from './people.ts';
import { notFound } from './refusal.ts';
import { operationOf } from './requests.ts';
import type { World } from './world.ts';

/** The request context: the last argument of every resolver and route. */
export class Call {
  readonly world: World;
  readonly request: Request;
  readonly url: URL;
  /** The parsed body when it is JSON or a plain form, else its text; undefined for files, which are read from `request`. */
  readonly body: unknown;
  /** A GraphQL operation's name, or the method and path of any other request. */
  readonly operation: string;
  /** The named parts of a route's path. */
  params: Record<string, string> = {};

  constructor(world: World, request: Request, body: unknown) {
    this.world = world;
    this.request = request;
    this.url = new URL(request.url);
    this.body = body;
    this.operation = operationOf(request.method, this.url.pathname, body);
  }

  /** The signed-in user. Throws without a valid access token. */
  get user(): User {
    return this.world.sessions.userOf(this.request.headers.get('authorization'));
  }

  /** Refuses a request without a valid access token. */
  requireUser(): void {
    this.world.sessions.userOf(this.request.headers.get('authorization'));
  }

  /** The account that the signed-in user has selected. */
  get account(): Account {
    const { selectedAccount } = this.user;
    if (!selectedAccount) throw notFound('Account');
    return selectedAccount;
  }

  /** The account with this id or uuid, provided that it is the signed-in user's. */
  ownAccount(key: number | string): Account {
    const account = this.user.accounts.find(({ id, uuid }) => id === key || uuid === key);
    if (!account) throw notFound('Account');
    return account;
  }

  get now(): Date {
    return this.world.clock.now();
  }

  /** The signed-in user's key, if anybody is signed in. For the request log only, never for access checks. */
  get sender(): string | null {
    try {
      return keyOf(this.user);
    } catch {
      return null;
    }
  }
}
