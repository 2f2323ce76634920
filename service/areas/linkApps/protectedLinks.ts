import { randomUUID } from 'node:crypto';
import { notFound } from '../../base/refusal.ts';
import { accountState } from '../../base/state.ts';
import { DEFINITIONS } from './definitions.ts';

/** Another form in which the service keeps links of link apps. */
export type ProtectedLink = {
  id: string;
  linkAppId: string;
  status: string;
  visibility: string;
  pollingStatus: string;
  editablePublicData: unknown;
  editablePrivateData: unknown;
};

type NewLink = { linkAppId: string; editablePublicData?: unknown; editablePrivateData?: unknown };

export const protectedLinksOf = accountState((): ProtectedLink[] => [protectedLink({ linkAppId: 'document' })]);

export function protectedLink({
  linkAppId,
  editablePublicData = {},
  editablePrivateData = {},
}: NewLink): ProtectedLink {
  linkApp(linkAppId);
  return {
    id: randomUUID(),
    linkAppId,
    status: 'DRAFT',
    visibility: 'VISIBLE',
    pollingStatus: 'COMPLETE',
    editablePublicData,
    editablePrivateData,
  };
}

export function linkApp(id: string) {
  const definition = DEFINITIONS[id];
  if (!definition) throw notFound('Link app');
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
