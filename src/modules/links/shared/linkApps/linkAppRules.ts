/*
 * Answers questions about a link or its definition that decide how a link app is handled. The type
 * guard comes first in practice: it gives access to the context's link app fields.
 */
import { LinkType } from '../constants';
import type { Link, LinkMember } from '../Link';
import type { LinkAppSettings } from './LinkAppSettings';

type TypeAndContext = Pick<LinkMember, 'type' | 'context'>;
type LinkAppContext = Extract<LinkMember['context'], { __typename: 'ExtensionLinkContext' }>;

export type LinkAppLink = Link & { context: LinkAppContext };

/**
 * Both checks are needed, because the type alone doesn't prove that the context is present.
 */
export const isExtensionLink = <Item extends TypeAndContext>(link: Item): link is Item & { context: LinkAppContext } =>
  link.type === LinkType.Extension && link.context?.__typename === 'ExtensionLinkContext';

/**
 * Only an explicit false counts as no settings; a missing definition or field counts as true.
 */
export const hasSettings = (settings: LinkAppSettings | undefined): boolean => settings?.has_settings !== false;

/** The text link app's values live in the older backend. */
export const getShouldFetchLinkAppFromCorvessaBackend = (linkTypeId: string | null): boolean => linkTypeId === 'text';
