import { LinkEmbedOptions, LinkStatus } from '@/api/generated/enumerations';
import { LinkConfig, LinkType } from '../constants';
import { linkTypeConfig } from '../kinds/linkTypeConfig';
import type { LinkMember } from '../Link';
import { hasSettings, isExtensionLink } from '../linkApps/linkAppRules';
import type { LinkAppSettings } from '../linkApps/LinkAppSettings';
import { isStartOrEndSet } from '../rules/linkDates';
import { isPaymentLink } from '../rules/linkRules';
import { getLinkAppIcon, tabIcons, type TabIcon, type TabKey } from './tabIcons';

/** One way to set a link up: a tab of its editor, and an icon in its row once it is in use. */
export type LinkEditorTab = {
  config: TabKey;
  svgIcon?: TabIcon;
  /** Whether links like this one have the tab. */
  isVisible: boolean;
  /** Whether this link makes use of it. */
  isEnabled: boolean;
  /** Of a link app, which brings its own tab. */
  linkTypeId?: string;
};

/** A link with the kind as which it is shown. */
export type TabbedLink = Pick<LinkMember, 'type' | 'url' | 'status' | 'context' | 'rules' | 'modifiers'> & {
  hasLinkSentNotification?: boolean;
};

/** What else the tabs depend on. */
export type TabSurroundings = {
  hasLayouts: boolean;
  hasTiktokProfiles: boolean;
  hasInstagramProfiles: boolean;
  canNotifySubscribers: boolean;
  /** The definition of the link's app, once it is loaded. */
  linkApp: LinkAppSettings | undefined;
};

type Test = (link: TabbedLink, surroundings: TabSurroundings) => boolean;
type TabRule = [config: TabKey, isVisible: Test, isEnabled: Test];

export const configTypeMatchesLinkType = (type: LinkType | null, config: LinkConfig): boolean =>
  type !== null && linkTypeConfig[type]?.config === config;

/** Also when the redirect is over: it stays set up. */
export const isExpressLinkEnabled = (forwardingEnd: string | null | undefined): boolean => Boolean(forwardingEnd);

const always: Test = () => true;
const never: Test = () => false;
const both =
  (first: Test, second: Test): Test =>
  (...given) =>
    first(...given) && second(...given);

const isOwnTab =
  (config: LinkConfig): Test =>
  ({ type }) =>
    configTypeMatchesLinkType(type, config);

/** Until somebody chooses otherwise, the page shows more of a link than its title. */
const isEmbedded: Test = ({ context }) =>
  !(context && 'embedOption' in context && context.embedOption === LinkEmbedOptions.LinkOff);

const hasInstagramProfiles: Test = (_, surroundings) => surroundings.hasInstagramProfiles;
const hasTiktokProfiles: Test = (_, surroundings) => surroundings.hasTiktokProfiles;
const takesMoney: Test = ({ type }) => isPaymentLink(type);
const isNoneOf =
  (...types: LinkType[]): Test =>
  ({ type }) =>
    type === null || !types.includes(type);

const hasLinkAppSettings: Test = (link, { linkApp }) => isExtensionLink(link) && hasSettings(linkApp);

/** A tab for one kind of link, in use while the page embeds the link. */
const embedTab = (config: TabKey): TabRule => [config, isOwnTab(config), isEmbedded];
/** A tab for one kind of link, which is nothing without it. */
const essentialTab = (config: TabKey): TabRule => [config, isOwnTab(config), isOwnTab(config)];

/** In the order in which editor and row show them. */
const rules: readonly TabRule[] = [
  [LinkConfig.unsupported, ({ type }) => !type || !linkTypeConfig[type], always],
  [LinkConfig.extension, both(isOwnTab(LinkConfig.extension), hasLinkAppSettings), isOwnTab(LinkConfig.extension)],
  [
    LinkConfig.amazonAffiliate,
    isOwnTab(LinkConfig.amazonAffiliate),
    ({ modifiers }) => Boolean(modifiers?.amazonAffiliate?.type),
  ],
  embedTab(LinkConfig.youtubeLink),
  embedTab(LinkConfig.twitchLink),
  embedTab(LinkConfig.facebookLink),
  [
    LinkConfig.instagramProfileLink,
    both(isOwnTab(LinkConfig.instagramProfileLink), hasInstagramProfiles),
    both(isEmbedded, hasInstagramProfiles),
  ],
  embedTab(LinkConfig.vimeoLink),
  embedTab(LinkConfig.tikTokLink),
  [
    LinkConfig.tikTokProfileLink,
    both(isOwnTab(LinkConfig.tikTokProfileLink), hasTiktokProfiles),
    both(isEmbedded, hasTiktokProfiles),
  ],
  embedTab(LinkConfig.clubhouseLink),
  [LinkConfig.mailchimp, never, never],
  essentialTab(LinkConfig.commercePay),
  essentialTab(LinkConfig.request),
  essentialTab(LinkConfig.productLink),
  embedTab(LinkConfig.rssFeed),
  embedTab(LinkConfig.spring),
  embedTab(LinkConfig.spotifyLink),
  embedTab(LinkConfig.twitterLink),
  embedTab(LinkConfig.pinterestLink),
  [
    LinkConfig.musicLink,
    both(isOwnTab(LinkConfig.musicLink), isNoneOf(LinkType.MusicGeneric)),
    both(isEmbedded, ({ url }) => Boolean(url)),
  ],
  essentialTab(LinkConfig.form),
  essentialTab(LinkConfig.contactDetailsLink),
  [LinkConfig.layout, (_, { hasLayouts }) => hasLayouts, ({ modifiers }) => modifiers?.layoutOption !== 'stack'],
  [LinkConfig.thumbnail, isNoneOf(LinkType.CommerceProduct), ({ modifiers }) => Boolean(modifiers?.thumbnailUrl)],
  [
    LinkConfig.expressLink,
    isNoneOf(LinkType.CommercePay, LinkType.Request, LinkType.Form, LinkType.Product),
    ({ modifiers }) => isExpressLinkEnabled(modifiers?.forwardingEnd),
  ],
  [LinkConfig.priorityLink, always, ({ modifiers }) => Boolean(modifiers?.animation)],
  [
    LinkConfig.scheduledLink,
    always,
    ({ modifiers }) => isStartOrEndSet(modifiers?.scheduleStart, modifiers?.scheduleEnd),
  ],
  [LinkConfig.gatedLink, always, ({ rules: linkRules }) => Boolean(linkRules?.gate?.activeOrder?.length)],
  [LinkConfig.classicAnalytics, (...given) => !takesMoney(...given), never],
  [LinkConfig.paymentAnalytics, takesMoney, never],
  [
    LinkConfig.notifySubscribers,
    ({ hasLinkSentNotification = false }) => hasLinkSentNotification,
    (_, { canNotifySubscribers }) => canNotifySubscribers,
  ],
];

const tabsOfTheArchive: readonly LinkConfig[] = [LinkConfig.classicAnalytics, LinkConfig.paymentAnalytics];

/** All tabs that there are for a kind of link, those included that this link doesn't show. */
export function buildTabs(link: TabbedLink, surroundings: TabSurroundings): LinkEditorTab[] {
  return rules
    .filter(([config]) => isOffered(config, link))
    .map(([config, isVisible, isEnabled]) => ({
      config,
      isVisible: isVisible(link, surroundings),
      isEnabled: isEnabled(link, surroundings),
      ...(config === LinkConfig.extension
        ? { svgIcon: getLinkAppIcon(surroundings.linkApp), linkTypeId: linkTypeIdOf(link) }
        : { svgIcon: tabIcons[config] }),
    }));
}

function isOffered(config: LinkConfig, { type, status }: TabbedLink): boolean {
  if (status === LinkStatus.Archived) return tabsOfTheArchive.includes(config);
  const kind = type ? linkTypeConfig[type] : undefined;
  return !kind?.hideConfig && !kind?.removeConfig?.includes(config);
}

/** Which link app the link is; nothing for all others. */
export const linkTypeIdOf = (link: Pick<TabbedLink, 'type' | 'context'>): string | undefined =>
  isExtensionLink(link) ? (link.context.linkTypeId ?? undefined) : undefined;
