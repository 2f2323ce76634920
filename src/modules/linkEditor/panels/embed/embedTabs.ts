/*
 * Describes each embed tab as data: its texts, its test ID, whether it has the layout alert, and a
 * `record` function that reduces a link's values to the tab's own fields and fills in defaults.
 * `useEmbedForm` runs `record` both for the values on screen and for the context it saves, so a
 * default that is shown is also what gets sent with the next change.
 */
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import type { TextKey } from '@/i18n/TextKey';
import { LinkConfig, LinkType } from '@/modules/links/shared/constants';
import { getConfigByLinkType } from '@/modules/links/shared/kinds/linkTypeConfig';
import { getDefaultEmbedOption } from '../music/musicOptions';
import type { EmbedValues } from './EmbedValues';
import { getDefaultValues } from './videoRules';

const { EmbedEverything, EmbedPreview, LinkOff } = LinkEmbedOptions;

/**
 * `hasContext` tells a link without a context from one whose context has gaps, which the values
 * alone may not reveal.
 */
export type EmbedLink = { type: LinkType | null; hasContext: boolean };

export type EmbedTab = {
  heading: TextKey;
  /** The texts' section in which each option's label is keyed by its value. */
  labels: string;
  /** The settings that the tab shows and sends: its own fields, with their defaults. */
  record: (values: EmbedValues, link: EmbedLink) => EmbedValues;
  hasLayoutAlert?: boolean;
  testID?: string;
};

/**
 * Falls back to an empty list, so callers can loop over a type without options.
 */
export const embedOptionsOf = (type: LinkType | null) => getConfigByLinkType(type).embedOptions ?? [];

/**
 * Gives the option back if the type offers it, otherwise undefined, so that `??` can move on to a
 * default.
 */
const ifOffered = (option: EmbedValues['embedOption'], type: LinkType | null) =>
  embedOptionsOf(type).find((offered) => offered === option);

/**
 * `as const` keeps the tab's name in the heading's type, so it can be checked against `TextKey`
 * where the table is declared.
 */
const textsOf = <Tab extends LinkConfig>(tab: Tab) =>
  ({ heading: `ConfigPanel:${tab}.message`, labels: `ConfigPanel:${tab}` }) as const;

/** A context is taken as it is, gaps included. A channel doesn't offer the default option, so it starts with none. */
const videoTab = <Tab extends LinkConfig>(tab: Tab) => ({
  ...textsOf(tab),
  hasLayoutAlert: true,
  record({ embedOption, mute, autoplay, subscribe }: EmbedValues, { type, hasContext }: EmbedLink): EmbedValues {
    // With a context, a null `mute` is sent as null. Without one, a Vimeo video gets `EMBED_VIDEO`
    // with `mute` and `autoplay` true, and a value changed in the form wins over these, even
    // `false`, because `??` replaces only null and undefined.
    if (hasContext) return { embedOption, mute, autoplay, subscribe };
    const defaults = getDefaultValues(tab);
    return {
      embedOption: embedOption ?? ifOffered(defaults.embedOption, type),
      mute: mute ?? defaults.mute,
      autoplay: autoplay ?? defaults.autoplay,
      subscribe,
    };
  },
});

/** The tabs that choose between embedding a link in the page and linking off. */
export const embedTabs = {
  [LinkConfig.youtubeLink]: videoTab(LinkConfig.youtubeLink),
  [LinkConfig.twitchLink]: videoTab(LinkConfig.twitchLink),
  [LinkConfig.facebookLink]: videoTab(LinkConfig.facebookLink),
  [LinkConfig.vimeoLink]: videoTab(LinkConfig.vimeoLink),
  [LinkConfig.tikTokLink]: videoTab(LinkConfig.tikTokLink),
  [LinkConfig.clubhouseLink]: {
    ...textsOf(LinkConfig.clubhouseLink),
    record: ({ embedOption }) => ({ embedOption: embedOption ?? EmbedEverything }),
    testID: 'LinkEditor_ClubhousePanel_Display_Box',
  },
  [LinkConfig.pinterestLink]: {
    ...textsOf(LinkConfig.pinterestLink),
    record: ({ embedOption }) => ({ embedOption: embedOption ?? EmbedPreview }),
    testID: 'LinkEditor_PinterestPanel_Display_Box',
  },
  [LinkConfig.twitterLink]: {
    ...textsOf(LinkConfig.twitterLink),
    // Only a single status is embedded by default; the other types of this tab start with link
    // off.
    record: ({ embedOption }, { type }) => ({
      embedOption: embedOption ?? (type === LinkType.TwitterStatus ? EmbedEverything : LinkOff),
    }),
    testID: 'LinkEditor_TwitterPanel_Display_Box',
  },
  [LinkConfig.spotifyLink]: {
    ...textsOf(LinkConfig.spotifyLink),
    // There is no default here, so without a stored option none is shown as selected.
    record: ({ embedOption }) => ({ embedOption }),
    hasLayoutAlert: true,
    testID: 'LinkEditor_Spotify_Panel_Display_Box',
  },
  [LinkConfig.rssFeed]: {
    heading: 'ConfigPanel:RSS_FEED.message',
    labels: 'ConfigPanel:RSS_FEED.options',
    // `??` keeps a stored `false` for the thumbnails, which `||` would turn back into true.
    record: ({ embedOption, itemCount, includeThumbnails }) => ({
      embedOption: embedOption ?? EmbedEverything,
      itemCount: itemCount ?? 3,
      includeThumbnails: includeThumbnails ?? true,
    }),
  },
  [LinkConfig.spring]: {
    heading: 'ConfigPanel:SPRING.embedOption.title',
    labels: 'ConfigPanel:SPRING.embedOption.options',
    record: ({ embedOption, message }) => ({ embedOption: embedOption ?? EmbedEverything, message: message ?? '' }),
  },
  [LinkConfig.musicLink]: {
    heading: 'ConfigPanel:MUSIC_LINK.embedOptions.title',
    labels: 'ConfigPanel:MUSIC_LINK',
    // A stored option that the type doesn't offer is replaced: for an Apple Music song
    // `EMBED_PREVIEW` becomes `LINK_MATCHES`.
    record: ({ embedOption }, { type }) => ({
      embedOption: ifOffered(embedOption, type) ?? getDefaultEmbedOption(type),
    }),
    hasLayoutAlert: true,
  },
} satisfies Partial<Record<LinkConfig, EmbedTab>>;

/**
 * `satisfies` checks the entries but keeps the table's exact keys, so this union grows with each
 * tab added above.
 */
export type EmbedConfig = keyof typeof embedTabs;

/**
 * Narrows a config to the table's keys, after which `embedTabs[config]` can be read without a
 * check for undefined.
 */
export const isEmbedConfig = (config: LinkConfig): config is EmbedConfig => config in embedTabs;
