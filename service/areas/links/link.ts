import type { Account } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { defaultContext, type Context } from './contexts.ts';

/** The locks that a visitor must pass to open a link. `activeOrder` lists the active ones. */
export type Gate = {
  activeOrder?: string[];
  age?: { minAge?: number | null; message?: string | null } | null;
  passcode?: { code?: string | null; message?: string | null } | null;
  sensitiveContent?: { enforced?: boolean | null; suggested?: boolean | null; optedOut?: boolean | null } | null;
};

export type Modifiers = {
  animation?: string | null;
  forwardingEnd?: string | null;
  forwardingTimezone?: string | null;
  layoutOption?: string | null;
  scheduleStart?: string | null;
  scheduleStartTimezone?: string | null;
  scheduleEnd?: string | null;
  scheduleEndTimezone?: string | null;
  thumbnailUrl?: string | null;
  shortLinkUuid?: string | null;
  amazonAffiliate?: { type?: string | null; style?: string | null } | null;
};

export type Message = { code: string; level: 'ERROR' | 'WARNING' | 'INFO' };

export type Link = {
  id: number;
  type: string;
  title: string;
  url: string;
  active: boolean;
  status: 'ACTIVE' | 'ARCHIVED' | 'DELETED';
  /** Maintained by `LinkBook`. */
  position: number;
  createdAt: string;
  /** Roughly the share of visitors who click it. Left to chance unless a seed sets it. */
  appeal?: number;
  corvessaBackendForeignKey: string | null;
  modifiers: Modifiers;
  context: Context | null;
  gate: Gate;
  /** Seeded messages, in addition to those that `messagesOf` derives from the link. */
  notices: Message[];
  /** The members of a collection. */
  children: Link[];
};

export type LinkDetails = Partial<Omit<Link, 'id' | 'position' | 'context'>> & {
  type: string;
  /** Added to the type's defaults. Null seeds an old link that has never had settings. */
  context?: Partial<Context> | null;
};

const lastLinkIdOf = accountState(({ id }) => ({ id: id * 1000 }));

/** Counted per account, so that ids don't depend on the order of requests: a link's metrics are derived from its id. */
function nextLinkId(owner: { account: Account; world: World }): number {
  const last = lastLinkIdOf(owner);
  last.id += 1;
  return last.id;
}

/** Links of the "text" link app live in the legacy backend, and the app needs this key to save them. */
export const legacyKeyOf = (id: number, context?: Partial<Context> | null) =>
  context?.linkTypeId === 'text' ? `8${id}` : null;

export function createLink(
  owner: { account: Account; world: World },
  { context, gate, ...details }: LinkDetails,
): Link {
  const id = nextLinkId(owner);
  const defaults = context === null ? null : defaultContext(details.type);
  return {
    title: '',
    url: '',
    active: true,
    status: 'ACTIVE',
    createdAt: owner.world.clock.now().toISOString(),
    corvessaBackendForeignKey: legacyKeyOf(id, context),
    modifiers: { layoutOption: 'stack' },
    gate: {
      ...gate,
      sensitiveContent: { enforced: false, suggested: false, optedOut: false, ...gate?.sensitiveContent },
    },
    notices: [],
    children: [],
    ...details,
    id,
    position: 0,
    context: defaults && { ...defaults, ...context },
  };
}
