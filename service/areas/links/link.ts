import type { Account } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { startingContext, type Context } from './contexts.ts';

/** What stands between a visitor and a link. `activeOrder` names the locks in force. */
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
  status: 'ACTIVE' | 'ARCHIVED';
  /** Kept by the link book. */
  position: number;
  createdAt: string;
  corvessaBackendForeignKey: string | null;
  modifiers: Modifiers;
  context: Context | null;
  gate: Gate;
  /** What the service has to say beyond what follows from the link itself. */
  notices: Message[];
  /** The members of a collection. */
  children: Link[];
};

export type LinkDetails = Partial<Omit<Link, 'id' | 'position' | 'context'>> & {
  type: string;
  context?: Partial<Context>;
};

const lastLinkIdOf = accountState(({ id }) => ({ id: id * 1000 }));

/** The same in every run, whatever else was asked for first: a link's figures follow from its id. */
function nextLinkId(owner: { account: Account; world: World }): number {
  const last = lastLinkIdOf(owner);
  last.id += 1;
  return last.id;
}

/** The text link app lives in the older backend, and the app can save its values only with the key that it has there. */
export const olderKeyOf = (id: number, context?: Partial<Context> | null) =>
  context?.linkTypeId === 'text' ? `8${id}` : null;

export function createLink(owner: { account: Account; world: World }, { context, ...details }: LinkDetails): Link {
  const id = nextLinkId(owner);
  const start = startingContext(details.type);
  return {
    title: '',
    url: '',
    active: true,
    status: 'ACTIVE',
    createdAt: owner.world.clock.now().toISOString(),
    corvessaBackendForeignKey: olderKeyOf(id, context),
    modifiers: { layoutOption: 'stack' },
    gate: {},
    notices: [],
    children: [],
    ...details,
    id,
    position: 0,
    context: start && { ...start, ...context },
  };
}
