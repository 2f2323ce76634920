/*
 * Runs buildTabs over a table of links and compares the names of the visible tabs, in display
 * order, and then of those among them that are enabled. Each case states only what sets its link
 * apart: plain and tabContext supply the rest, and modified fills in the modifiers that a case
 * leaves out. Tabs outside knownTabs are dropped before the comparison.
 */
import { LinkEmbedOptions, LinkStatus, LinkType } from '@/api/generated/enumerations';
import { emptyModifiers } from '../changes/withModifiers';
import { ownTabOf } from '../kinds/linkTypeConfig';
import { buildTabs, type TabbedLink, type TabContext } from './tabRules';

const { LinkOff, EmbedVideo } = LinkEmbedOptions;
/**
 * Without linkApp the definition counts as not loaded yet. The case "a link app" still expects
 * EXTENSION, so hasSettings has to accept undefined.
 */
const tabContext: TabContext = {
  hasLayouts: false,
  hasTiktokProfiles: false,
  hasInstagramProfiles: false,
  canNotifySubscribers: true,
  linkApp: undefined,
};

type Modifiers = NonNullable<TabbedLink['modifiers']>;
const modified = (modifiers: Partial<Modifiers>): Modifiers => ({ ...emptyModifiers, ...modifiers });

const youtube = (embedOption: LinkEmbedOptions): TabbedLink['context'] => ({
  __typename: 'YoutubeVideoLinkContext',
  embedOption,
  autoplay: null,
  mute: null,
  startTime: null,
});
const linkApp: TabbedLink['context'] = {
  __typename: 'ExtensionLinkContext',
  linkTypeId: 'faq',
  data: null,
  hasUrl: null,
  embedOption: null,
  isValid: true,
};

/**
 * Null modifiers and rules leave all of modifierTabs off. LAYOUT is different: it is enabled for
 * anything but the layoutOption "stack", so its case needs no modifiers.
 */
const plain = { url: '', status: LinkStatus.Active, context: null, rules: null, modifiers: null };
/**
 * In the order of the rules, because toEqual compares positions. Types that lack one of these tabs
 * spell out their list instead.
 */
const modifierTabs = ['THUMBNAIL', 'EXPRESS_LINK', 'PRIORITY_LINK', 'SCHEDULED_LINK', 'GATED_LINK'];
/**
 * A redirect that is over still counts as enabled, as isExpressLinkEnabled checks only that there
 * is a value, while a schedule that is over is expected to be off.
 */
const past = '2001-01-01T00:00:00Z';

type Case = [
  name: string,
  link: Partial<TabbedLink> & Pick<TabbedLink, 'type'>,
  tabs: string[],
  enabled: string[],
  tabContext?: Partial<TabContext>,
];

/**
 * A tab can be visible without being enabled: the song gets its empty url from plain, so
 * MUSIC_LINK is shown, but Boolean(url) is false.
 */
const cases: Case[] = [
  ['a plain link', { type: LinkType.Classic }, [...modifierTabs, 'CLASSIC_ANALYTICS'], []],
  [
    'a link with a layout',
    { type: LinkType.Classic },
    ['LAYOUT', ...modifierTabs, 'CLASSIC_ANALYTICS'],
    ['LAYOUT'],
    { hasLayouts: true },
  ],
  [
    'an embedded video, with a redirect and a schedule that are over',
    {
      type: LinkType.YoutubeVideo,
      context: youtube(EmbedVideo),
      modifiers: modified({ forwardingEnd: past, scheduleStart: past, scheduleEnd: past }),
    },
    ['YOUTUBE_LINK', ...modifierTabs, 'CLASSIC_ANALYTICS'],
    ['YOUTUBE_LINK', 'EXPRESS_LINK'],
  ],
  [
    'a video that isn’t embedded, with a thumbnail',
    { type: LinkType.YoutubeVideo, context: youtube(LinkOff), modifiers: modified({ thumbnailUrl: 'https://a.b/c' }) },
    ['YOUTUBE_LINK', ...modifierTabs, 'CLASSIC_ANALYTICS'],
    ['THUMBNAIL'],
  ],
  [
    'a payment link',
    { type: LinkType.CommercePay },
    ['COMMERCE_PAY_LINK', 'THUMBNAIL', 'PRIORITY_LINK', 'SCHEDULED_LINK', 'GATED_LINK', 'PAYMENT_ANALYTICS'],
    ['COMMERCE_PAY_LINK'],
  ],
  ['a song without a URL', { type: LinkType.DeezerSong }, ['MUSIC_LINK', ...modifierTabs, 'CLASSIC_ANALYTICS'], []],
  ['a profile whose feature flag is off', { type: LinkType.TiktokProfile }, [...modifierTabs, 'CLASSIC_ANALYTICS'], []],
  [
    'an unsupported type',
    { type: LinkType.CommerceProduct },
    ['UNSUPPORTED', 'EXPRESS_LINK', 'PRIORITY_LINK', 'SCHEDULED_LINK', 'GATED_LINK', 'CLASSIC_ANALYTICS'],
    ['UNSUPPORTED'],
  ],
  [
    'a link app',
    { type: LinkType.Extension, context: linkApp },
    ['EXTENSION', ...modifierTabs, 'CLASSIC_ANALYTICS'],
    ['EXTENSION'],
  ],
  [
    'a link app without settings',
    { type: LinkType.Extension, context: linkApp },
    [...modifierTabs, 'CLASSIC_ANALYTICS'],
    [],
    { linkApp: { has_settings: false } },
  ],
  [
    'a sign-up',
    { type: LinkType.RegisterAction },
    ['THUMBNAIL', 'PRIORITY_LINK', 'SCHEDULED_LINK', 'CLASSIC_ANALYTICS'],
    [],
  ],
  ['a header', { type: LinkType.Header }, [], []],
  ['an archived video', { type: LinkType.YoutubeVideo, status: LinkStatus.Archived }, ['CLASSIC_ANALYTICS'], []],
  [
    'a link that subscribers were notified of',
    { type: LinkType.Classic, hasLinkSentNotification: true },
    [...modifierTabs, 'CLASSIC_ANALYTICS', 'NOTIFY_SUBSCRIBERS'],
    ['NOTIFY_SUBSCRIBERS'],
  ],
];

/** Only these are compared, so that a new tab for all links needs no change here. */
const knownTabs = new Set<string | undefined>([
  ...cases.flatMap(([, , shown]) => shown),
  ...Object.values(LinkType).map(ownTabOf),
]);

test.each(cases)('%s has the right visible and enabled tabs', (_, link, shown, enabled, ...[changes]) => {
  const tabs = buildTabs({ ...plain, ...link }, { ...tabContext, ...changes }).filter(
    ({ config, isVisible }) => isVisible && knownTabs.has(config),
  );
  expect(tabs.map(({ config }) => config)).toEqual(shown);
  // Taken from the visible tabs only. canNotifySubscribers is true by default, so
  // NOTIFY_SUBSCRIBERS is enabled even for a plain link, but hidden there.
  expect(tabs.filter((tab) => tab.isEnabled).map(({ config }) => config)).toEqual(enabled);
});
