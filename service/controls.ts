import * as v from 'valibot';
import { AudienceScenario, setAudience } from './areas/audience/scenarios.ts';
import { overrideFlags, FlagOverride } from './areas/flags/area.ts';
import { linkBookOf } from './areas/links/books.ts';
import type { Link } from './areas/links/link.ts';
import { setShop, ShopScenario } from './areas/shop/scenarios.ts';
import { walletStateOf, WalletScenario } from './areas/wallet/connection.ts';
import type { Call } from './base/call.ts';
import { Delayed, Held, Lost, Network, Refused } from './base/faults.ts';
import type { Sent } from './base/journal.ts';
import { keyOf, type Account, type User } from './base/people.ts';
import { notFound } from './base/refusal.ts';
import { html, json, redirect } from './base/responses.ts';
import type { Tokens } from './base/sessions.ts';
import type { World } from './base/world.ts';
import { controlPage } from './pages/controlPage.ts';
import { audienceOf, CLIENT_ID } from './settings.ts';
import { addFreshCreator, SIGN_UPS } from './story/creators.ts';

const OneUser = v.object({ user: v.string() });
const ClockChange = v.object({ now: v.optional(v.string()), advance: v.optional(v.number()) });
const TokenRules = v.object({
  user: v.optional(v.string()),
  accessTokenSeconds: v.optional(v.number()),
  rotatesRefreshTokens: v.optional(v.boolean()),
});
const SentFilter = v.object({ operation: v.optional(v.string()), user: v.optional(v.string()) });
const NewCreator = v.object({
  story: v.optional(v.picklist(['potter', 'musician', 'beginner', 'manager', 'empty']), 'potter'),
  links: v.optional(v.number()),
  signUp: v.optional(v.picklist(SIGN_UPS)),
});
/** `user` names the creator to the other controls; `email` is empty after a sign-up without one. */
type Credentials = { user: string; email: string; password: string; username: string };

/**
 * Lets tests and developers manipulate the service. Users are identified by e-mail address, or else by username or
 * uuid. Each method is also available as POST /_control/<name>, with the argument as JSON.
 */
export class Controls {
  /** The current state. A reset replaces it. */
  world: World;
  readonly #createWorld: () => World;

  constructor(createWorld: () => World) {
    this.#createWorld = createWorld;
    this.world = createWorld();
  }

  /** Resets everything: data, tokens, faults, the request log and the clock. */
  reset(): void {
    this.world.faults.clear();
    this.world = this.#createWorld();
  }

  /** Applies to every request until it is changed. */
  setNetwork({ condition }: Network): void {
    this.world.faults.condition = condition;
  }

  delay(fault: Delayed): void {
    this.world.faults.delay(fault);
  }

  refuse(fault: Refused): void {
    this.world.faults.refuse(fault);
  }

  /** The request is executed, but the caller doesn't get its response. */
  loseResponse(fault: Lost): void {
    this.world.faults.loseResponse(fault);
  }

  /** Keeps the next requests waiting until the returned function, or `release`, is called. */
  hold(fault: Held): () => void {
    return this.world.faults.hold(fault);
  }

  release(): void {
    this.world.faults.release();
  }

  /** Drops all pending faults, releases held requests and restores the network. */
  clearFaults(): void {
    this.world.faults.clear();
  }

  /** The request log, oldest first. */
  sent(only?: v.InferOutput<typeof SentFilter>): Sent[] {
    return this.world.journal.read(only);
  }

  /** The selected account's links, with members of collections and the archive. In a test these are the live records. */
  linksOf({ user }: v.InferOutput<typeof OneUser>): Link[] {
    const account = this.#userOf(user).selectedAccount;
    return account ? linkBookOf({ world: this.world, account }).all : [];
  }

  /** The API refuses this user's access tokens from now on, though they still look valid to the app. */
  expireAccessTokens({ user }: v.InferOutput<typeof OneUser>): void {
    this.world.sessions.expireAccessTokens(this.#userOf(user));
  }

  /** This user's next token refresh fails with "invalid_grant". */
  revokeRefreshTokens({ user }: v.InferOutput<typeof OneUser>): void {
    this.world.sessions.revokeRefreshTokens(this.#userOf(user));
  }

  /** Applies to tokens issued from now on, for one user or for all. */
  setTokenRules({ user, ...rules }: v.InferOutput<typeof TokenRules>): void {
    this.world.sessions.setRules(rules, user === undefined ? undefined : this.#userOf(user));
  }

  /** Sets the clock, advances it by milliseconds, or both. */
  setClock({ now, advance = 0 }: v.InferOutput<typeof ClockChange>): void {
    if (now) this.world.clock.set(new Date(now));
    this.world.clock.advance(advance);
  }

  setFlags(override: FlagOverride): void {
    overrideFlags(this.world, override);
  }

  /** Overrides the visitors, the subscribers or the notification limit, for one user's accounts or for all. */
  setAudience({ user, ...scenario }: AudienceScenario): void {
    for (const account of this.#accountsOf(user)) setAudience(this.world, account, scenario);
  }

  /** Changes the shop's settings or its storefront, for one user's accounts or for all. */
  setShop({ user, ...scenario }: ShopScenario): void {
    for (const account of this.#accountsOf(user)) setShop(this.world, account, scenario);
  }

  /** Sets up, breaks or removes the wallet, for one user's accounts or for all. */
  setWallet({ user, state }: WalletScenario): void {
    for (const account of this.#accountsOf(user)) walletStateOf({ world: this.world, account }).state = state;
  }

  /** Creates an isolated creator, and returns credentials for the log-in page. */
  addCreator({ story = 'potter', ...options }: Partial<v.InferOutput<typeof NewCreator>> = {}): Credentials {
    const { people, clock } = this.world;
    const { user, password } = addFreshCreator(people, clock.now(), { story, ...options });
    return { user: keyOf(user), email: user.email, password, username: user.username };
  }

  /** Deletes the selected account, as on the web. */
  deleteAccount({ user: key }: v.InferOutput<typeof OneUser>): void {
    const user = this.#userOf(key);
    user.accounts = user.accounts.filter((account) => account !== user.selectedAccount);
    user.selectedAccount = null;
  }

  /** Returns tokens without the log-in page, for tests that start signed in. */
  signIn({ user }: v.InferOutput<typeof OneUser>): Tokens {
    const audience = audienceOf(this.world.origin);
    const grant = { user: this.#userOf(user), clientId: CLIENT_ID, audience, scope: 'profile offline_access' };
    return this.world.sessions.start(grant);
  }

  /** All accounts, or those of one user. */
  #accountsOf(key: string | undefined): Account[] {
    const users = key === undefined ? this.world.people.users : [this.#userOf(key)];
    return users.flatMap(({ accounts }) => accounts);
  }

  #userOf(key: string): User {
    const user = this.world.people.userByKey(key);
    if (!user) throw notFound(`User ${key}`);
    return user;
  }
}

type Action = (controls: Controls, input: unknown) => unknown;

const ACTIONS: Record<string, Action> = {
  reset: (controls) => controls.reset(),
  setNetwork: (controls, input) => controls.setNetwork(v.parse(Network, input)),
  delay: (controls, input) => controls.delay(v.parse(Delayed, input)),
  refuse: (controls, input) => controls.refuse(v.parse(Refused, input)),
  loseResponse: (controls, input) => controls.loseResponse(v.parse(Lost, input)),
  hold: (controls, input) => void controls.hold(v.parse(Held, input)),
  release: (controls) => controls.release(),
  clearFaults: (controls) => controls.clearFaults(),
  sent: (controls, input) => controls.sent(v.parse(SentFilter, input)),
  linksOf: (controls, input) => controls.linksOf(v.parse(OneUser, input)),
  expireAccessTokens: (controls, input) => controls.expireAccessTokens(v.parse(OneUser, input)),
  revokeRefreshTokens: (controls, input) => controls.revokeRefreshTokens(v.parse(OneUser, input)),
  setTokenRules: (controls, input) => controls.setTokenRules(v.parse(TokenRules, input)),
  setClock: (controls, input) => controls.setClock(v.parse(ClockChange, input)),
  setFlags: (controls, input) => controls.setFlags(v.parse(FlagOverride, input)),
  setAudience: (controls, input) => controls.setAudience(v.parse(AudienceScenario, input)),
  setShop: (controls, input) => controls.setShop(v.parse(ShopScenario, input)),
  setWallet: (controls, input) => controls.setWallet(v.parse(WalletScenario, input)),
  addCreator: (controls, input) => controls.addCreator(v.parse(NewCreator, input)),
  deleteAccount: (controls, input) => controls.deleteAccount(v.parse(OneUser, input)),
  signIn: (controls, input) => controls.signIn(v.parse(OneUser, input)),
};

export const CONTROL_PATH = '/_control';

/** The control page's form body: `do` is the pressed button, the other fields are the row's inputs. */
const FormAction = v.looseObject({
  do: v.pipe(v.string(), v.parseJson(), v.object({ control: v.string(), input: v.looseObject({}) })),
});

/** Handles POST /_control/<name> and the control page, whose buttons run the same actions. */
export function handleControlRequest(
  controls: Controls,
  { request: { method }, url: { pathname }, body }: Call,
): Response {
  if (pathname !== CONTROL_PATH) return json(run(controls, pathname.slice(CONTROL_PATH.length + 1), body) ?? {});
  if (method !== 'POST') return html(controlPage(controls.world));
  const { do: pressed, ...typed } = v.parse(FormAction, body);
  run(controls, pressed.control, { ...pressed.input, ...typed });
  return redirect(CONTROL_PATH);
}

function run(controls: Controls, name: string, input: unknown): unknown {
  const action = Object.hasOwn(ACTIONS, name) ? ACTIONS[name] : undefined;
  if (!action) throw notFound(`Control ${name}`);
  return action(controls, input ?? {});
}
