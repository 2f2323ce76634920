/*
 * Maps each link config to the component that shows its panel in the link editor. All the
 * components take the same `PanelProps`, so a caller can pick one by config and render it without
 * knowing which one it got. Several configs share a component, mainly `EmbedPanel` and
 * `PlaceholderPanel`.
 */
import type { ComponentType } from 'react';
import { LinkConfig } from '@/modules/links/shared/constants';
import { AmazonAffiliatePanel } from './amazon/AmazonAffiliatePanel';
import { ClassicAnalyticsPanel } from './analytics/ClassicAnalyticsPanel';
import { CommerceAnalyticsPanel } from './analytics/CommerceAnalyticsPanel';
import { CollectionPanel } from './collection/CollectionPanel';
import { EmbedPanel } from './embed/EmbedPanel';
import { UnknownVideoPanel } from './embed/UnknownVideoPanel';
import { FormLinkPanel } from './form/FormLinkPanel';
import { LayoutPanel } from './layout/LayoutPanel';
import { LinkAppConfigPanel } from './linkApp/LinkAppConfigPanel';
import { GateLinkPanel } from './lock/GateLinkPanel';
import { MusicPanel } from './music/MusicPanel';
import type { PanelProps } from './PanelProps';
import { RequestLinkPanel, SupportMeLinkPanel } from './payment/PaymentPanel';
import { EmptyPanel, PlaceholderPanel, UnsupportedPanel } from './placeholders';
import { PriorityLinkPanel } from './priority/PriorityLinkPanel';
import { ExpressLinkPanel } from './redirect/ExpressLinkPanel';
import { ScheduledLinkPanel } from './schedule/ScheduledLinkPanel';
import { ThumbnailPanel } from './thumbnail/ThumbnailPanel';

/**
 * `Record` makes the table exhaustive: a config without an entry doesn't compile. The key is the
 * config, not the link type, so `musicLink` leads to `MusicPanel`, while `spotifyLink`, which
 * `musicConfigOf` gives for Spotify songs and albums, leads to `EmbedPanel`. Where two configs
 * share a component, such as `youtubeLink` and `vimeoLink`, React keeps the mounted instance and
 * its state when one replaces the other in the same place, unless the key differs.
 */
export const panelTable: Record<LinkConfig, ComponentType<PanelProps>> = {
  [LinkConfig.layout]: LayoutPanel,
  [LinkConfig.thumbnail]: ThumbnailPanel,
  [LinkConfig.expressLink]: ExpressLinkPanel,
  [LinkConfig.scheduledLink]: ScheduledLinkPanel,
  [LinkConfig.videoLink]: UnknownVideoPanel,
  [LinkConfig.youtubeLink]: EmbedPanel,
  [LinkConfig.twitchLink]: EmbedPanel,
  [LinkConfig.facebookLink]: EmbedPanel,
  [LinkConfig.vimeoLink]: EmbedPanel,
  [LinkConfig.tikTokLink]: EmbedPanel,
  [LinkConfig.tikTokProfileLink]: PlaceholderPanel,
  [LinkConfig.clubhouseLink]: EmbedPanel,
  [LinkConfig.amazonAffiliate]: AmazonAffiliatePanel,
  [LinkConfig.priorityLink]: PriorityLinkPanel,
  [LinkConfig.classicAnalytics]: ClassicAnalyticsPanel,
  [LinkConfig.paymentAnalytics]: CommerceAnalyticsPanel,
  [LinkConfig.commercePay]: SupportMeLinkPanel,
  [LinkConfig.request]: RequestLinkPanel,
  [LinkConfig.rssFeed]: EmbedPanel,
  [LinkConfig.mailchimp]: PlaceholderPanel,
  [LinkConfig.delete]: PlaceholderPanel,
  [LinkConfig.spring]: EmbedPanel,
  [LinkConfig.twitterLink]: EmbedPanel,
  [LinkConfig.gatedLink]: GateLinkPanel,
  [LinkConfig.spotifyLink]: EmbedPanel,
  [LinkConfig.pinterestLink]: EmbedPanel,
  [LinkConfig.musicLink]: MusicPanel,
  [LinkConfig.form]: FormLinkPanel,
  [LinkConfig.productLink]: PlaceholderPanel,
  [LinkConfig.contactDetailsLink]: PlaceholderPanel,
  [LinkConfig.notifications]: PlaceholderPanel,
  [LinkConfig.extension]: LinkAppConfigPanel,
  [LinkConfig.notifySubscribers]: EmptyPanel,
  [LinkConfig.unsupported]: UnsupportedPanel,
  [LinkConfig.instagramProfileLink]: PlaceholderPanel,
  [LinkConfig.collection]: CollectionPanel,
};
