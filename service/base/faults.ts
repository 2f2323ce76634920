import { setTimeout as wait } from 'node:timers/promises';
import * as v from 'valibot';
import { json } from './responses.ts';

/** Selects the requests that a fault applies to. */
const target = {
  /** A GraphQL operation's name, a method and path such as "POST /identity/oauth/token", or "*" for every request. */
  operation: v.string(),
  /** Only the requests of the user with this e-mail address. */
  user: v.optional(v.string()),
  /** How many requests it applies to. Defaults to 1. */
  times: v.optional(v.number()),
};

export const Held = v.object(target);
export const Delayed = v.object({ ...target, milliseconds: v.number() });
export const Refused = v.object({
  ...target,
  /** Response status. Defaults to 500. */
  status: v.optional(v.number()),
  body: v.optional(v.unknown()),
  /** Breaks the connection instead of responding. */
  network: v.optional(v.boolean()),
  /** Responds with status 200 and a GraphQL error with this message. */
  message: v.optional(v.string()),
  /** The `extensions.code` of that error. */
  code: v.optional(v.string()),
});

export const Lost = v.object({
  ...target,
  /** The caller gets this status, as from a gateway that gave up waiting; a broken connection if not given. */
  status: v.optional(v.number()),
});

export const Network = v.object({ condition: v.picklist(['normal', 'slow', 'failing', 'offline']) });

export type Network = v.InferOutput<typeof Network>;
export type Held = v.InferOutput<typeof Held>;
export type Delayed = v.InferOutput<typeof Delayed>;
export type Lost = v.InferOutput<typeof Lost>;
export type Refused = v.InferOutput<typeof Refused>;

/** The caller sees a broken connection. */
export class ConnectionLost extends TypeError {
  constructor() {
    super('Network request failed');
  }
}

type Handler = () => Promise<Response>;

/** Responds to a request; `handle` carries it out. */
type Interceptor = (handle: Handler) => Promise<Response>;

type Planned = {
  kind: 'late' | 'refused' | 'held' | 'response lost';
  fault: Held;
  left: number;
  intercept: Interceptor;
};

const SLOW = 3000;

/** Unreferenced, so that a delayed response doesn't keep the process alive. */
const pause = (milliseconds: number) => wait(milliseconds, null, { ref: false });

/** The request is carried out at once, so what it reads can be out of date when the response arrives. */
const respondLate =
  (milliseconds: number): Interceptor =>
  async (handle) => {
    try {
      return await handle();
    } finally {
      await pause(milliseconds);
    }
  };

const conditions: Record<Network['condition'], Interceptor> = {
  normal: (handle) => handle(),
  slow: respondLate(SLOW),
  failing: async () => errorResponse({}),
  offline: async () => errorResponse({ network: true }),
};

export class Faults {
  /** Applies to every request, before the planned faults. */
  condition: Network['condition'] = 'normal';
  #planned: Planned[] = [];
  readonly #held = new Set<() => void>();

  get planned(): readonly Pick<Planned, 'kind' | 'fault'>[] {
    return this.#planned;
  }

  delay(fault: Delayed): void {
    this.#plan('late', fault, respondLate(fault.milliseconds));
  }

  refuse(fault: Refused): void {
    this.#plan('refused', fault, async () => errorResponse(fault));
  }

  loseResponse({ status, ...fault }: Lost): void {
    this.#plan('response lost', fault, async (handle) => {
      await handle();
      return errorResponse({ status, network: status === undefined });
    });
  }

  /** Keeps the requests waiting until the returned function is called, or until `release`. */
  hold(fault: Held): () => void {
    let open = () => {};
    const gate = new Promise<void>((resolve) => {
      open = resolve;
    });
    this.#held.add(open);
    this.#plan('held', fault, async (handle) => {
      await gate;
      return handle();
    });
    return open;
  }

  release(): void {
    for (const open of this.#held) open();
    this.#held.clear();
  }

  clear(): void {
    this.condition = 'normal';
    this.#planned = [];
    this.release();
  }

  /** Runs what is planned for this request, and then `handle`, unless a fault has responded in its place. */
  intercept(request: { operation: string; user: string | null }, handle: Handler): Promise<Response> {
    const matching = this.#planned.filter(({ fault }) => matches(fault, request));
    for (const planned of matching) planned.left -= 1;
    this.#planned = this.#planned.filter(({ left }) => left > 0);
    const interceptors = [conditions[this.condition], ...matching.map((planned) => planned.intercept)];
    return interceptors.reduceRight<Handler>((next, intercept) => () => intercept(next), handle)();
  }

  #plan(kind: Planned['kind'], fault: Held, intercept: Planned['intercept']): void {
    this.#planned.push({ kind, fault, left: fault.times ?? 1, intercept });
  }
}

const matches = (fault: Held, request: { operation: string; user: string | null }) =>
  (fault.operation === '*' || fault.operation === request.operation) && (!fault.user || fault.user === request.user);

function errorResponse({ status = 500, body, network, message, code }: Omit<Refused, 'operation'>): Response {
  if (network) throw new ConnectionLost();
  if (message)
    return json({ data: null, errors: [{ message, extensions: { code: code ?? 'INTERNAL_SERVER_ERROR' } }] });
  return json(body ?? { code: status, message: 'Refused on request' }, status);
}
