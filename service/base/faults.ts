import { setTimeout as wait } from 'node:timers/promises';
import * as v from 'valibot';
import { json } from './answers.ts';

/** Which requests something is to happen to. */
const aimed = {
  /** A GraphQL operation's name, a method and path such as "POST /identity/oauth/token", or "*" for every request. */
  operation: v.string(),
  /** Only the requests of the user with this e-mail address. */
  user: v.optional(v.string()),
  /** How many requests it meets; 1 if not given. */
  times: v.optional(v.number()),
};

export const Held = v.object(aimed);
export const Delayed = v.object({ ...aimed, milliseconds: v.number() });
export const Refused = v.object({
  ...aimed,
  /** Status of the answer; 500 if not given. */
  status: v.optional(v.number()),
  /** Body of the answer. */
  body: v.optional(v.unknown()),
  /** The connection breaks instead: the caller gets no answer. */
  network: v.optional(v.boolean()),
  /** A GraphQL error with this message in an answer with status 200. */
  message: v.optional(v.string()),
  /** The `extensions.code` of that error. */
  code: v.optional(v.string()),
});

export const Lost = v.object({
  ...aimed,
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

/** Returns a response in place of the real one, or null. `handle` carries the request out. */
type Meet = (handle: () => Promise<Response>) => Promise<Response | null>;

type Planned = { kind: 'late' | 'refused' | 'held' | 'response lost'; fault: Held; left: number; meet: Meet };

const SLOW = 3000;

/** An answer that is still under way keeps no process alive. */
const pause = (milliseconds: number) => wait(milliseconds, null, { ref: false });

const conditions: Record<Network['condition'], Meet> = {
  normal: async () => null,
  slow: () => pause(SLOW),
  failing: async () => refusalOf({}),
  offline: async () => refusalOf({ network: true }),
};

export class Faults {
  /** Meets every request, before what is planned for it. */
  condition: Network['condition'] = 'normal';
  #planned: Planned[] = [];
  readonly #held = new Set<() => void>();

  get planned(): readonly Pick<Planned, 'kind' | 'fault'>[] {
    return this.#planned;
  }

  delay(fault: Delayed): void {
    this.#plan('late', fault, () => pause(fault.milliseconds));
  }

  refuse(fault: Refused): void {
    this.#plan('refused', fault, async () => refusalOf(fault));
  }

  loseResponse({ status, ...fault }: Lost): void {
    this.#plan('response lost', fault, async (handle) => {
      await handle();
      return refusalOf({ status, network: status === undefined });
    });
  }

  /** Keeps the requests waiting until the returned function is called, or until `release`. */
  hold(fault: Held): () => void {
    let open = () => {};
    const gate = new Promise<void>((resolve) => {
      open = resolve;
    });
    this.#held.add(open);
    this.#plan('held', fault, async () => {
      await gate;
      return null;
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
  async meet(request: { operation: string; user: string | null }, handle: () => Promise<Response>): Promise<Response> {
    const met = this.#planned.filter(({ fault }) => isMeant(fault, request));
    for (const planned of met) planned.left -= 1;
    this.#planned = this.#planned.filter(({ left }) => left > 0);
    for (const meet of [conditions[this.condition], ...met.map((planned) => planned.meet)]) {
      const answer = await meet(handle);
      if (answer) return answer;
    }
    return handle();
  }

  #plan(kind: Planned['kind'], fault: Held, meet: Planned['meet']): void {
    this.#planned.push({ kind, fault, left: fault.times ?? 1, meet });
  }
}

const isMeant = (fault: Held, request: { operation: string; user: string | null }) =>
  (fault.operation === '*' || fault.operation === request.operation) && (!fault.user || fault.user === request.user);

function refusalOf({ status = 500, body, network, message, code }: Omit<Refused, 'operation'>): Response {
  if (network) throw new ConnectionLost();
  if (message)
    return json({ data: null, errors: [{ message, extensions: { code: code ?? 'INTERNAL_SERVER_ERROR' } }] });
  return json(body ?? { code: status, message: 'Refused on request' }, status);
}
