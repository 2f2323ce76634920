/*
 * Creates and edits links on behalf of a creator. A typical function finds the link in the
 * account's book, validates the input against the limits for its type or kind, and then writes to
 * the link object in place. Checks come before writes, so a refused request leaves the link as it
 * was; keep that order when adding a step. Settings depend on the context's `__typename`, which
 * changes with the link type and decides which mutation may save them.
 */
import type { Call } from '../../base/call.ts';
import { forbidden, invalid, notFound } from '../../base/refusal.ts';
import { moderateUrl } from '../../story/urls.ts';
import { serviceIntegrationsOf } from '../integrations/services.ts';
import { linkBookOf } from './books.ts';
import { isSavedAs, defaultContext, type Context } from './contexts.ts';
import { CONTEXTS, FIELDS, GATE, validate, MODIFIERS } from './limits.ts';
import { createLink, legacyKeyOf, type Gate, type Link, type Modifiers } from './link.ts';

export type NewLink = {
  type: string;
  url?: string | null;
  title?: string | null;
  /**
   * Read only if there is no `extensionLinkContext`, which carries its own `linkTypeId`.
   */
  linkTypeId?: string | null;
  extensionLinkContext?: Partial<Context> | null;
};
/**
 * Null and undefined both leave a field unchanged. An empty title or URL is a real value and is
 * saved.
 */
export type LinkChange = {
  title?: string | null;
  url?: string | null;
  active?: boolean | null;
  status?: string | null;
};

/** Adds the links at the top of the page in the given order. If one is refused, none is added. */
export function addLinks(call: Call, inputs: NewLink[]): Link[] {
  const book = linkBookOf(call);
  // Builds the whole batch before the book is touched, so an error here adds nothing. Links built
  // before the refused one have already used up their ids, which leaves gaps in the numbering.
  const links = inputs.map((link) => newLink(call, link));
  book.add(...links);
  return links;
}

function newLink(call: Call, { type, url, title, linkTypeId, extensionLinkContext }: NewLink): Link {
  validate(FIELDS[type], { title });
  validate(CONTEXTS.Extension, extensionLinkContext ?? {});
  // The fallback is `{}` rather than null because `createLink` takes null to mean a link without
  // settings, whereas `{}` keeps the type's defaults.
  const context = extensionLinkContext ?? (linkTypeId ? { linkTypeId } : {});
  // `createLink` spreads these details over its own defaults, so an undefined title or URL would
  // overwrite the empty string there.
  const link = createLink(call, { type, title: title ?? '', url: url ?? '', context });
  moderate(link);
  return link;
}

/** Suggests a sensitive-content lock for a sensitive URL; the creator may ignore it. */
function moderate(link: Link): void {
  const suggested = moderateUrl(link.url) === 'sensitive';
  // `suggested` comes last so that the current URL decides it, which also clears it after a change
  // to a harmless URL. `enforced` and `optedOut` keep their stored values.
  link.gate.sensitiveContent = { enforced: false, optedOut: false, ...link.gate.sensitiveContent, suggested };
}

export function updateLink(call: Call, id: number, { title, url, active, status }: LinkChange): Link {
  const book = linkBookOf(call);
  const link = book.find(id);
  // Must precede `setStatus`, or a refused title would leave the status already changed.
  validate(FIELDS[link.type], { title });
  if (status) book.setStatus(id, status);
  link.title = title ?? link.title;
  link.active = active ?? link.active;
  if (typeof url === 'string') {
    link.url = url;
    moderate(link);
  }
  return link;
}

/** Resets the context to the new type's defaults, since the old settings don't apply to it. */
export function changeType(call: Call, id: number, type: string, linkTypeId?: string | null): Link {
  const link = linkBookOf(call).find(id);
  // Refuses a change in either direction between a collection and any other type; from `GROUP` to
  // `GROUP` passes and resets the settings.
  if ((link.type === 'GROUP') !== (type === 'GROUP'))
    throw invalid({ type: 'Collections and links stay what they are' });
  const context = defaultContext(type);
  link.type = type;
  link.context = context && linkTypeId ? { ...context, linkTypeId } : context;
  // The key depends on the new context: link 1007 gets "81007" if its `linkTypeId` is now "text",
  // and null otherwise.
  link.corvessaBackendForeignKey = legacyKeyOf(id, link.context);
  return link;
}

export function setModifiers(call: Call, id: number, modifiers: Modifiers): Link {
  validate(MODIFIERS, modifiers);
  const link = linkBookOf(call).find(id);
  // Modifiers left out of the request keep their values, while null clears one.
  Object.assign(link.modifiers, modifiers);
  // An empty date means unset.
  link.modifiers.scheduleStart ||= null;
  link.modifiers.scheduleEnd ||= null;
  return link;
}

/** Replaces all locks. `enforced` and `suggested` are set by moderation and can't be changed by the creator. */
export function setGate(call: Call, id: number, gate: Gate): Link {
  validate(GATE, gate);
  const link = linkBookOf(call).find(id);
  // Read from the old gate before it is replaced, since these two flags have to outlive the
  // replacement.
  const { enforced = false, suggested = false } = link.gate.sensitiveContent ?? {};
  if (enforced && !gate.activeOrder?.includes('sensitiveContent'))
    throw forbidden('This lock is imposed by the service');
  // The order of the spread matters: the creator may override `optedOut`, but `enforced` and
  // `suggested` come last and win over the input.
  link.gate = { ...gate, sensitiveContent: { optedOut: false, ...gate.sensitiveContent, enforced, suggested } };
  return link;
}

/** Merges `changes` into the link's context. Refuses settings of another kind of link. */
export function setContext(call: Call, kind: string, id: number, changes: Partial<Context>): Link {
  const link = linkBookOf(call).find(id);
  // A link that has never had settings starts from its type's defaults. They are attached to it
  // only at the end, so a refusal leaves its context null.
  const context = link.context ?? defaultContext(link.type);
  if (!context || !isSavedAs(context, kind)) {
    throw invalid({ id: `A link of type ${link.type} has no such settings` });
  }
  validate(CONTEXTS[kind], changes);
  // Null skips the check, so an integration can be removed from the link.
  if (changes.serviceIntegrationId) requireHealthy(call, changes.serviceIntegrationId);
  if (changes.providerServiceIntegrationId) requireHealthy(call, changes.providerServiceIntegrationId);
  // Merges one level deep: a sent array such as `options` replaces the stored one.
  link.context = Object.assign(context, changes);
  return link;
}

function requireHealthy(call: Call, integrationId: unknown): void {
  const provider = serviceIntegrationsOf(call).find(({ id }) => id === integrationId);
  if (!provider) throw notFound('Integration');
  if (provider.status !== 'healthy') throw invalid({ serviceIntegrationId: `${provider.title} needs attention` });
}

type LegacyLink = { id: string; profileName: string; title?: string | null; context?: object | null };

/** Updates a link of the legacy backend, which identifies links by its own key and the account's username. */
export function updateLegacyLink(call: Call, { id, profileName, title, context }: LegacyLink) {
  // An empty `profileName` stands for the selected account. A name is looked up among the user's
  // own accounts, and an unknown one ends in the same "not found" as an unknown key.
  const account = profileName ? call.user.accounts.find(({ username }) => username === profileName) : call.account;
  const link = account && linkBookOf(call, account).all.find((known) => known.corvessaBackendForeignKey === id);
  if (!link) throw notFound('Link');
  validate(FIELDS[link.type], { title });
  if (link.type === 'EXTENSION') validate(CONTEXTS.Extension, context ?? {});
  link.title = title ?? link.title;
  if (!link.context) return { title: link.title, context: null };
  const { __typename } = link.context;
  // `__typename` goes last so that the incoming context can't turn the settings into those of
  // another kind.
  link.context = { ...link.context, ...context, __typename };
  return { title: link.title, context: { ...link.context, __typename: undefined } };
}
