import { LinkEmbedOptions, LinkStatus } from '@/api/generated/enumerations';
import { LinkConfig, LinkType } from '../constants';
import { linkTypeConfig, ownTabOf } from '../kinds/linkTypeConfig';
import type { LinkMember } from '../Link';
import { hasSettings, isExtensionLink } from '../linkApps/linkAppRules';
import type { LinkAppSettings } from '../linkApps/LinkAppSettings';
import { isStartOrEndSet } from '../rules/linkDates';
import { embedOptionOf, isPaymentLink } from '../rules/linkRules';
import { brand, getLinkAppIcon, icon, type TabIcon } from './tabIcons';

/** Panels without a tab of their own have neither icon nor label. */
type TabKey = Exclude<LinkConfig, 'DELETE' | 'GROUP' | 'MAILCHIMP_LINK' | 'NOTIFICATIONS' | 'VIDEO_LINK'>;

/** A link feature: a tab in the editor and, once enabled, an icon in the link's row. */
export type LinkEditorTab = {
  config: TabKey;
  svgIcon?: TabIcon;
  /** Whether the editor shows the tab for this link. */
  isVisible: boolean;
  /** Whether the link uses the feature. */
  isEnabled: boolean;
  /** Set on a link app's own tab. */
  linkTypeId?: string;
};

/** Pass the type from `useLinkType`, not the stored one. */
export type TabbedLink = Pick<LinkMember, 'type' | 'url' | 'status' | 'context' | 'rules' | 'modifiers'> & {
  hasLinkSentNotification?: boolean;
};

/** Flags and other inputs that don't come from the link. */
export type TabContext = {
  hasLayouts: boolean;
  hasTiktokProfiles: boolean;
  hasInstagramProfiles: boolean;
  canNotifySubscribers: boolean;
  /** The definition of the link's app, once it is loaded. */
  linkApp: LinkAppSettings | undefined;
};

type Predicate = (link: TabbedLink, tabContext: TabContext) => boolean;
type TabRule = [config: TabKey, svgIcon: TabIcon | undefined, isVisible: Predicate, isEnabled: Predicate];

/** Stays enabled after the redirect has ended, because it is still configured. */
export const isExpressLinkEnabled = (forwardingEnd: string | null | undefined): boolean => Boolean(forwardingEnd);

const always: Predicate = () => true;
const never: Predicate = () => false;
const both =
  (first: Predicate, second: Predicate): Predicate =>
  (...args) =>
    first(...args) && second(...args);

const isOwnTab =
  (config: LinkConfig): Predicate =>
  ({ type }) =>
    ownTabOf(type) === config;

/** Links are embedded unless the creator has turned that off. */
const isEmbedded: Predicate = (link) => embedOptionOf(link) !== LinkEmbedOptions.LinkOff;

const hasInstagramProfiles: Predicate = (_, tabContext) => tabContext.hasInstagramProfiles;
const hasTiktokProfiles: Predicate = (_, tabContext) => tabContext.hasTiktokProfiles;
const isPayment: Predicate = ({ type }) => isPaymentLink(type);
const isNoneOf =
  (...types: LinkType[]): Predicate =>
  ({ type }) =>
    type === null || !types.includes(type);

const hasLinkAppSettings: Predicate = (link, { linkApp }) => isExtensionLink(link) && hasSettings(linkApp);

/** A type's own tab, enabled while the link is embedded. */
const embedTab = (config: TabKey, svgIcon: TabIcon): TabRule => [config, svgIcon, isOwnTab(config), isEmbedded];
/** A type's own tab, always enabled because the link doesn't work without it. */
const essentialTab = (config: TabKey, svgIcon: TabIcon): TabRule => [
  config,
  svgIcon,
  isOwnTab(config),
  isOwnTab(config),
];

/** In display order, for both the editor and the row. */
const rules: readonly TabRule[] = [
  [LinkConfig.unsupported, icon('settings'), ({ type }) => !type || !linkTypeConfig[type], always],
  [
    LinkConfig.extension,
    undefined, // comes with the link app's definition
    both(isOwnTab(LinkConfig.extension), hasLinkAppSettings),
    isOwnTab(LinkConfig.extension),
  ],
  [
    LinkConfig.amazonAffiliate,
    brand('amazon'),
    isOwnTab(LinkConfig.amazonAffiliate),
    ({ modifiers }) => Boolean(modifiers?.amazonAffiliate?.type),
  ],
  embedTab(LinkConfig.youtubeLink, brand('youtube')),
  embedTab(LinkConfig.twitchLink, brand('twitch')),
  embedTab(LinkConfig.facebookLink, brand('facebook')),
  [
    LinkConfig.instagramProfileLink,
    brand('instagram'),
    both(isOwnTab(LinkConfig.instagramProfileLink), hasInstagramProfiles),
    both(isEmbedded, hasInstagramProfiles),
  ],
  embedTab(LinkConfig.vimeoLink, brand('vimeo')),
  embedTab(LinkConfig.tikTokLink, brand('tiktok')),
  [
    LinkConfig.tikTokProfileLink,
    brand('tiktok'),
    both(isOwnTab(LinkConfig.tikTokProfileLink), hasTiktokProfiles),
    both(isEmbedded, hasTiktokProfiles),
  ],
  embedTab(LinkConfig.clubhouseLink, icon('microphone')),
  essentialTab(LinkConfig.commercePay, icon('heart')),
  essentialTab(LinkConfig.request, icon('banknote')),
  essentialTab(LinkConfig.productLink, icon('shop')),
  embedTab(LinkConfig.rssFeed, icon('rss')),
  embedTab(LinkConfig.spring, icon('shirt')),
  embedTab(LinkConfig.spotifyLink, brand('spotify')),
  embedTab(LinkConfig.twitterLink, brand('x')),
  embedTab(LinkConfig.pinterestLink, brand('pinterest')),
  [
    LinkConfig.musicLink,
    icon('music'),
    both(isOwnTab(LinkConfig.musicLink), isNoneOf(LinkType.MusicGeneric)),
    both(isEmbedded, ({ url }) => Boolean(url)),
  ],
  essentialTab(LinkConfig.form, icon('form')),
  essentialTab(LinkConfig.contactDetailsLink, icon('contact')),
  [
    LinkConfig.layout,
    icon('layout'),
    (_, { hasLayouts }) => hasLayouts,
    ({ modifiers }) => modifiers?.layoutOption !== 'stack',
  ],
  [
    LinkConfig.thumbnail,
    icon('image'),
    isNoneOf(LinkType.CommerceProduct),
    ({ modifiers }) => Boolean(modifiers?.thumbnailUrl),
  ],
  [
    LinkConfig.expressLink,
    icon('redirect'),
    isNoneOf(LinkType.CommercePay, LinkType.Request, LinkType.Form, LinkType.Product),
    ({ modifiers }) => isExpressLinkEnabled(modifiers?.forwardingEnd),
  ],
  [LinkConfig.priorityLink, icon('star'), always, ({ modifiers }) => Boolean(modifiers?.animation)],
  [
    LinkConfig.scheduledLink,
    icon('calendar'),
    always,
    ({ modifiers }) => isStartOrEndSet(modifiers?.scheduleStart, modifiers?.scheduleEnd),
  ],
  [LinkConfig.gatedLink, icon('lock'), always, ({ rules: linkRules }) => Boolean(linkRules?.gate?.activeOrder?.length)],
  [LinkConfig.classicAnalytics, icon('analytics'), (...args) => !isPayment(...args), never],
  [LinkConfig.paymentAnalytics, icon('analytics'), isPayment, never],
  [
    LinkConfig.notifySubscribers,
    icon('bell'),
    ({ hasLinkSentNotification = false }) => hasLinkSentNotification,
    (_, { canNotifySubscribers }) => canNotifySubscribers,
  ],
];

const archivedLinkTabs: readonly LinkConfig[] = [LinkConfig.classicAnalytics, LinkConfig.paymentAnalytics];

/** Returns all tabs for the link's type and status, including those with `isVisible: false`. */
export function buildTabs(link: TabbedLink, tabContext: TabContext): LinkEditorTab[] {
  return rules
    .filter(([config]) => isOffered(config, link))
    .map(([config, svgIcon, isVisible, isEnabled]) => ({
      config,
      isVisible: isVisible(link, tabContext),
      isEnabled: isEnabled(link, tabContext),
      ...(config === LinkConfig.extension
        ? { svgIcon: getLinkAppIcon(tabContext.linkApp), linkTypeId: linkTypeIdOf(link) }
        : { svgIcon }),
    }));
}

function isOffered(config: LinkConfig, { type, status }: TabbedLink): boolean {
  if (status === LinkStatus.Archived) return archivedLinkTabs.includes(config);
  const kind = type ? linkTypeConfig[type] : undefined;
  return !kind?.hideConfig && !kind?.removeConfig?.includes(config);
}

/** The link app's id; undefined for other links. */
export const linkTypeIdOf = (link: Pick<TabbedLink, 'type' | 'context'>): string | undefined =>
  isExtensionLink(link) ? (link.context.linkTypeId ?? undefined) : undefined;
