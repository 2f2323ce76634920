import { LinkType } from '../constants';
import type { LinkMember } from '../Link';
import type { LinkAppSettings } from './LinkAppSettings';

type TypeAndContext = Pick<LinkMember, 'type' | 'context'>;
type LinkAppContext = Extract<LinkMember['context'], { __typename: 'ExtensionLinkContext' }>;

export const isExtensionLink = <Link extends TypeAndContext>(link: Link): link is Link & { context: LinkAppContext } =>
  link.type === LinkType.Extension && link.context?.__typename === 'ExtensionLinkContext';

export const hasSettings = (settings: LinkAppSettings | undefined): boolean => settings?.has_settings !== false;
