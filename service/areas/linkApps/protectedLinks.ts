/*
 * Keeps a list of link-app links for each account and builds the description of a link app from
 * its definition. New links go through protectedLink, which fills in the id, the fixed states and
 * the link app, and the queries then find them by id in the same list.
 */
import { randomUUID } from 'node:crypto';
import type { Call } from '../../base/call.ts';
import { notFound } from '../../base/refusal.ts';
import { accountState } from '../../base/state.ts';
import { definitionOf } from './definitions.ts';

/** A second representation of link-app links, stored apart from the page's links. */
export type ProtectedLink = {
  id: string;
  /**
   * The full description of the app, not just its id, is stored with the link.
   */
  linkApp: ReturnType<typeof linkApp>;
  status: string;
  visibility: string;
  pollingStatus: string;
  editablePublicData: unknown;
  editablePrivateData: unknown;
};

/**
 * Only the link app has to be named. The data may follow later.
 */
export type NewLink = { linkAppId: string; editablePublicData?: unknown; editablePrivateData?: unknown };

/**
 * An account's list begins with one document link.
 */
export const protectedLinksOf = accountState((): ProtectedLink[] => [protectedLink({ linkAppId: 'document' })]);

export function findProtectedLink(call: Call, id: unknown): ProtectedLink {
  // Strict comparison lets the id be of unknown type: a number or undefined matches no link.
  const found = protectedLinksOf(call).find((link) => link.id === id);
  if (!found) throw notFound('Link');
  return found;
}

export function addProtectedLink(call: Call, details: NewLink): ProtectedLink {
  // Built before the list is touched, so an unknown link app throws and leaves the list as it was.
  const link = protectedLink(details);
  // Puts the newest link first.
  protectedLinksOf(call).unshift(link);
  return link;
}

/**
 * The defaults replace only undefined. A null that is passed in stays null.
 */
function protectedLink({ linkAppId, editablePublicData = {}, editablePrivateData = {} }: NewLink): ProtectedLink {
  return {
    id: randomUUID(),
    linkApp: linkApp(linkAppId),
    status: 'DRAFT',
    visibility: 'VISIBLE',
    pollingStatus: 'COMPLETE',
    editablePublicData,
    editablePrivateData,
  };
}

/**
 * Name and host derive from the id, so "reddit" gets the host "reddit.example". Having no
 * overview, it takes its title "Reddit" as the tagline.
 */
export function linkApp(id: string) {
  const definition = definitionOf(id);
  return {
    id,
    version: '1.0.0',
    name: id,
    title: definition.title,
    tagline: definition.overview?.description ?? definition.title,
    manifest: { name: id, author: 'Corvessa' },
    settings: definition,
    urlMatchRules: { hostnames: [`${id}.example`] },
    schemas: { editablePublic: {}, readonlyPublic: {}, editablePrivate: {}, readonlyPrivate: {} },
  };
}
