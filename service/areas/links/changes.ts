import type { Call } from '../../base/call.ts';
import { forbidden, invalid, notFound } from '../../base/refusal.ts';
import { judgeAddress } from '../../story/addresses.ts';
import { serviceIntegrationsOf } from '../integrations/services.ts';
import { linkBookOf } from './books.ts';
import { isSavedAs, startingContext, type Context } from './contexts.ts';
import { CONTEXTS, FIELDS, GATE, keepWithin, MODIFIERS } from './limits.ts';
import { createLink, olderKeyOf, type Gate, type Link, type Modifiers } from './link.ts';

export type NewLink = {
  type: string;
  url?: string | null;
  title?: string | null;
  linkTypeId?: string | null;
  extensionLinkContext?: Partial<Context> | null;
};
export type LinkChange = {
  title?: string | null;
  url?: string | null;
  active?: boolean | null;
  status?: string | null;
};

/** At the top of the page, in the order given: all of them, or none when one is refused. */
export function addLinks(call: Call, wanted: NewLink[]): Link[] {
  const book = linkBookOf(call);
  const links = wanted.map((link) => newLink(call, link));
  book.add(...links);
  return links;
}

function newLink(call: Call, { type, url, title, linkTypeId, extensionLinkContext }: NewLink): Link {
  keepWithin(FIELDS[type], { title });
  keepWithin(CONTEXTS.Extension, extensionLinkContext ?? {});
  const context = extensionLinkContext ?? (linkTypeId ? { linkTypeId } : {});
  const link = createLink(call, { type, title: title ?? '', url: url ?? '', context });
  judge(link);
  return link;
}

/** The moderation proposes a lock for what isn't for everybody; the creator decides. */
function judge(link: Link): void {
  const suggested = judgeAddress(link.url) === 'sensitive';
  link.gate.sensitiveContent = { enforced: false, optedOut: false, ...link.gate.sensitiveContent, suggested };
}

export function updateLink(call: Call, id: number, { title, url, active, status }: LinkChange): Link {
  const book = linkBookOf(call);
  const link = book.find(id);
  keepWithin(FIELDS[link.type], { title });
  if (status) book.setStatus(id, status);
  link.title = title ?? link.title;
  link.active = active ?? link.active;
  if (typeof url === 'string') {
    link.url = url;
    judge(link);
  }
  return link;
}

/** The new kind starts afresh: nothing of the old kind's settings means anything to it. */
export function changeType(call: Call, id: number, type: string, linkTypeId?: string | null): Link {
  const link = linkBookOf(call).find(id);
  if ((link.type === 'GROUP') !== (type === 'GROUP'))
    throw invalid({ type: 'Collections and links stay what they are' });
  const context = startingContext(type);
  link.type = type;
  link.context = context && linkTypeId ? { ...context, linkTypeId } : context;
  link.corvessaBackendForeignKey = olderKeyOf(id, link.context);
  return link;
}

export function setModifiers(call: Call, id: number, modifiers: Modifiers): Link {
  keepWithin(MODIFIERS, modifiers);
  const book = linkBookOf(call);
  const link = book.find(id);
  // A page has one prioritised and one redirecting link: the newest takes over.
  for (const other of book.all) {
    if (modifiers.animation) other.modifiers.animation = null;
    if (modifiers.forwardingEnd) Object.assign(other.modifiers, { forwardingEnd: '', forwardingTimezone: '' });
  }
  Object.assign(link.modifiers, modifiers);
  return link;
}

/** Replaces the locks whole. What the moderation found is not the creator's to change. */
export function setGate(call: Call, id: number, gate: Gate): Link {
  keepWithin(GATE, gate);
  const link = linkBookOf(call).find(id);
  const { enforced = false, suggested = false } = link.gate.sensitiveContent ?? {};
  if (enforced && !gate.activeOrder?.includes('sensitiveContent'))
    throw forbidden('This lock is imposed by the service');
  link.gate = { ...gate, sensitiveContent: { optedOut: false, ...gate.sensitiveContent, enforced, suggested } };
  return link;
}

/** A link takes the settings of its own kind only, and keeps those that it isn't told. */
export function setContext(call: Call, kind: string, id: number, changes: Partial<Context>): Link {
  const link = linkBookOf(call).find(id);
  if (!link.context || !isSavedAs(link.context, kind)) {
    throw invalid({ id: `A link of type ${link.type} has no such settings` });
  }
  keepWithin(CONTEXTS[kind], changes);
  if (changes.serviceIntegrationId) requireHealthy(call, changes.serviceIntegrationId);
  if (changes.providerServiceIntegrationId) requireHealthy(call, changes.providerServiceIntegrationId);
  Object.assign(link.context, changes);
  return link;
}

function requireHealthy(call: Call, integrationId: unknown): void {
  const provider = serviceIntegrationsOf(call).find(({ id }) => id === integrationId);
  if (!provider) throw notFound('Integration');
  if (provider.status !== 'healthy') throw invalid({ serviceIntegrationId: `${provider.title} needs attention` });
}

type OlderLink = { id: string; profileName: string; title?: string | null; context?: object | null };

/** Some links are kept by the older backend, which knows them by a key of its own and the account's user name. */
export function updateOlderLink(call: Call, { id, profileName, title, context }: OlderLink) {
  const account = profileName ? call.user.accounts.find(({ username }) => username === profileName) : call.account;
  const link = account && linkBookOf(call, account).all.find((known) => known.corvessaBackendForeignKey === id);
  if (!link) throw notFound('Link');
  keepWithin(FIELDS[link.type], { title });
  if (link.type === 'EXTENSION') keepWithin(CONTEXTS.Extension, context ?? {});
  link.title = title ?? link.title;
  if (!link.context) return { title: link.title, context: null };
  const { __typename } = link.context;
  link.context = { ...link.context, ...context, __typename };
  return { title: link.title, context: { ...link.context, __typename: undefined } };
}
