import { MessageCode } from '@/api/generated/enumerations';
import { LinkType } from '../constants';
import { getConfigByLinkType } from '../kinds/linkTypeConfig';
import type { LinkMember } from '../Link';

type Typed = Pick<LinkMember, 'type'>;
type WithContext = Pick<LinkMember, 'type' | 'context'>;

/** Kinds that lead nowhere by themselves, though their editor could take an address. */
const kindsWithoutUrl: readonly (LinkType | null)[] = [
  LinkType.NftGallery,
  LinkType.TiktokProfile,
  LinkType.BookGeneric,
  LinkType.Group,
  LinkType.CommerceProduct,
];

/** A link app says itself whether it needs an address. */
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

export const isGroup = ({ type }: Typed): boolean => type === LinkType.Group;

/** The service's verdict: the app doesn't judge addresses. */
export const hasUnsafeUrl = ({ messages }: Pick<LinkMember, 'messages'>): boolean =>
  messages?.some(({ code }) => code === MessageCode.UnsafeUrl) ?? false;

export const isPaymentLink = (type: LinkType | null | undefined): boolean =>
  type === LinkType.CommercePay || type === LinkType.Request;

export const isWeb3Link = (type: LinkType | null | undefined): boolean => type === LinkType.NftGallery;

type Modified = Pick<LinkMember, 'modifiers'>;

/** Whether all visitors are sent on to this link. An end that nobody can read counts as still to come. */
export function isRedirecting({ modifiers }: Modified, now = Date.now()): boolean {
  if (!modifiers?.forwardingEnd) return false;
  const end = Date.parse(modifiers.forwardingEnd);
  return Number.isNaN(end) || end > now;
}

export const isPrioritised = ({ modifiers }: Modified): boolean => Boolean(modifiers?.animation);
