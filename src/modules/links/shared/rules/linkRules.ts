import { MessageCode } from '@/api/generated/enumerations';
import { LinkType } from '../constants';
import { getConfigByLinkType } from '../kinds/linkTypeConfig';
import type { LinkMember } from '../Link';
import { linksAndMembers, type WithMembers } from './linksAndMembers';

type WithType = Pick<LinkMember, 'type'>;
type WithContext = Pick<LinkMember, 'type' | 'context'>;

/** Types that never require a URL, whatever `linkTypeConfig` says. */
const kindsWithoutUrl: readonly (LinkType | null)[] = [
  LinkType.NftGallery,
  LinkType.TiktokProfile,
  LinkType.BookGeneric,
  LinkType.Group,
  LinkType.CommerceProduct,
];

/** A link app declares in its context whether it needs a URL. */
export function requiresUrl({ type, context }: WithContext): boolean {
  if (context?.__typename === 'ExtensionLinkContext') return context.hasUrl ?? true;
  return !kindsWithoutUrl.includes(type) && (getConfigByLinkType(type).hasUrl ?? true);
}

export function isContextValid({ context }: Pick<LinkMember, 'context'>): boolean {
  switch (context?.__typename) {
    case 'CommercePayLinkContext':
      return Boolean(context.serviceIntegration);
    case 'ExtensionLinkContext':
      return context.isValid === true;
    case 'NftGalleryLinkContext':
      return [context.walletProvider, context.walletAddress, context.marketplace, context.assets].every(isFilled);
    default:
      return true;
  }
}

const isFilled = (value: unknown): boolean => (Array.isArray(value) ? value.length > 0 : Boolean(value));

/** Whether a link is complete enough to go live. */
export const isValid = (link: WithContext & Pick<LinkMember, 'title' | 'url'>): boolean =>
  Boolean(link.title) && (Boolean(link.url) || !requiresUrl(link)) && isContextValid(link);

export const isCollection = ({ type }: WithType): boolean => type === LinkType.Group;

/** Decided by the service; the app doesn't check URL safety itself. */
export const hasUnsafeUrl = ({ messages }: Pick<LinkMember, 'messages'>): boolean =>
  messages?.some(({ code }) => code === MessageCode.UnsafeUrl) ?? false;

export const isPaymentLink = (type: LinkType | null | undefined): boolean =>
  type === LinkType.CommercePay || type === LinkType.Request;

export const isWeb3Link = (type: LinkType | null | undefined): boolean => type === LinkType.NftGallery;

/** Undefined for a link that can't be embedded, or has no stored option. */
export const embedOptionOf = ({ context }: Pick<LinkMember, 'context'>) =>
  (context && 'embedOption' in context && context.embedOption) || undefined;

type WithModifiers = Pick<LinkMember, 'modifiers'>;

/** Whether all visitors are redirected to this link. An unparsable end date counts as in the future. */
export function isRedirecting({ modifiers }: WithModifiers, now = Date.now()): boolean {
  if (!modifiers?.forwardingEnd) return false;
  const end = Date.parse(modifiers.forwardingEnd);
  return Number.isNaN(end) || end > now;
}

type WithRedirect = WithMembers<Pick<LinkMember, 'id' | 'modifiers'>>;

/**
 * The links, in collections too, to which visitors are redirected instead of to this link or its members. A page has one
 * redirect, so none may start to run while there are others.
 */
export function otherRedirects(link: WithRedirect, links: readonly WithRedirect[]): Pick<LinkMember, 'id'>[] {
  const own = new Set(linksAndMembers([link]).map(({ id }) => id));
  return linksAndMembers(links).filter((other) => !own.has(other.id) && isRedirecting(other));
}

/** Ends a redirect, for `setLinkModifiers`. */
export const noRedirect = { forwardingEnd: '', forwardingTimezone: '' };

export const isPrioritised = ({ modifiers }: WithModifiers): boolean => Boolean(modifiers?.animation);
