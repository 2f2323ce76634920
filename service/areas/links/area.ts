/*
 * Connects the GraphQL schema to the creator's links. Resolvers unpack their arguments and pass
 * the call on: moves and deletions go straight to the account's link book, while new links and
 * edits to a link's fields, settings or locks go through the functions in `changes.ts`, which
 * validate first. The mutations that save settings are generated from `SAVED_KINDS`, so "RssFeed"
 * yields `setRssFeedLinkContext`. The resolvers under `types` derive fields that a stored link
 * doesn't have, such as its messages.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { invalid } from '../../base/refusal.ts';
import { serviceIntegrationsOf } from '../integrations/services.ts';
import { linkBookOf } from './books.ts';
import {
  addLinks,
  changeType,
  setContext,
  setGate,
  setModifiers,
  updateLink,
  updateLegacyLink,
  type LinkChange,
  type NewLink,
} from './changes.ts';
import { SAVED_KINDS, type Context } from './contexts.ts';
import type { Gate, Link, Modifiers } from './link.ts';
import { messagesOf } from './messages.ts';

type Id = { id: number };
type Input<Fields> = { input: Fields };
type Move = { childId: number; position: number };
/**
 * GraphQL clients may send an explicit null for an optional argument, so null is allowed here as
 * well as undefined.
 */
type Page = { numberOfLinks?: number | null; skip?: number | null; status?: string | null };

const MAX_PAGE_SIZE = 100;

/**
 * With 23 links and `skip: 20`, the slice runs from 20 to 30 and returns 3 items with a
 * `totalCount` of 23. A `skip` beyond the end gives no items but the same total.
 */
function pageOf(call: Call, { numberOfLinks, skip, status }: Page) {
  // `??` is needed because defaults in the parameter list would replace undefined but not null.
  const [size, start] = [numberOfLinks ?? 10, skip ?? 0];
  if (size < 1 || size > MAX_PAGE_SIZE) throw invalid({ numberOfLinks: `From 1 to ${MAX_PAGE_SIZE}` });
  // A negative start would make `slice` count from the end of the list.
  if (start < 0) throw invalid({ skip: 'Not below 0' });
  const links = linkBookOf(call).listed(status ?? 'ACTIVE');
  return { items: links.slice(start, start + size), totalCount: links.length };
}

/** Creates a resolver for the integration whose id is in the context's `field`. */
const integrationIn = (field: string) => (context: Record<string, unknown>, _args: object, call: Call) =>
  serviceIntegrationsOf(call).find(({ id }) => id === context[field]) ?? null;

/** The creator's links: order, collections, settings of every kind, locks and the archive. */
export const links: Area = {
  // Simulates a link type that the backend added after the app was released.
  schema: 'extend enum LinkType { HOLOGRAM }',
  queries: {
    getLinks: (page: Page, call) => pageOf(call, page),
  },
  mutations: {
    // Uses the same path as several links, as a list of one. `type` comes after the spread so that
    // the argument decides, and a null `input` spreads to nothing.
    addLink: ({ type, input }: { type: string; input?: Omit<NewLink, 'type'> | null }, call) =>
      addLinks(call, [{ ...input, type }])[0],
    addMultipleLinks: (args: { accountUuid?: string | null; links?: (NewLink | null)[] | null }, call) => {
      // `addLinks` writes to the selected account, so an `accountUuid` may confirm that account
      // but can't choose another.
      if (args.accountUuid && call.ownAccount(args.accountUuid) !== call.account) {
        throw invalid({ accountUuid: 'Not the selected account' });
      }
      return {
        links: addLinks(
          call,
          (args.links ?? []).filter((link) => link !== null),
        ),
      };
    },
    updateLink: ({ id, input }: Id & Input<LinkChange>, call) => updateLink(call, id, input),
    // The whole input is passed on, so `updateLegacyLink` also receives the optional `title` and
    // `context` that this type leaves out.
    updateCorvessaBackendLink: ({ input }: Input<{ id: string; profileName: string }>, call) =>
      updateLegacyLink(call, input),
    changeLinkType: ({ id, type, linkTypeId }: Id & { type: string; linkTypeId?: string }, call) =>
      changeType(call, id, type, linkTypeId),
    // Without `includeNested`, deleting a collection leaves its members on the page.
    deleteLink: ({ id, input }: Id & Partial<Input<{ includeNested?: boolean | null } | null>>, call) => {
      linkBookOf(call).remove(id, input?.includeNested ?? false);
      return { id };
    },

    reorderLinks: ({ id, destination }: Id & { destination: number }, call) => ({
      items: linkBookOf(call).move(id, destination),
    }),
    reorderChildLink: ({ input: { childId, position } }: Input<Move>, call) =>
      linkBookOf(call).moveMember(childId, position),
    setChildLink: ({ input: { parentId, childId, position } }: Input<Move & { parentId: number }>, call) =>
      linkBookOf(call).putInto(parentId, childId, position),
    removeChildLink: ({ input: { childId, position } }: Input<Move>, call) =>
      linkBookOf(call).takeOut(childId, position),

    setLinkModifiers: ({ id, modifiers }: Id & { modifiers: Modifiers }, call) => setModifiers(call, id, modifiers),
    setLinkGatingRule: ({ id, gate }: Id & { gate: Gate }, call) => setGate(call, id, gate),
    ...Object.fromEntries(
      SAVED_KINDS.map((kind) => [
        `set${kind}LinkContext`,
        ({ id, context }: Id & { context: Partial<Context> }, call: Call) => setContext(call, kind, id, context),
      ]),
    ),
    createCommerceUrlOverride: ({ input }: Input<{ accountUuid: string; linkId: number }>, call) => {
      linkBookOf(call, call.ownAccount(input.accountUuid)).find(input.linkId);
      return true;
    },
  },
  types: {
    Link: {
      // Puts the gate one level deeper, as the schema's `rules { gate }` expects.
      rules: ({ gate }: Link) => ({ gate }),
      // Worked out when a query selects it, so messages follow later edits to the link.
      messages: (link: Link, _args, call) => messagesOf(link, call),
    },
    CommercePayLinkContext: { serviceIntegration: integrationIn('serviceIntegrationId') },
    RequestLinkContext: { serviceIntegration: integrationIn('serviceIntegrationId') },
    ProductLinkContext: { providerServiceIntegration: integrationIn('providerServiceIntegrationId') },
  },
};
