import type { ComponentType } from 'react';
import { LinkConfig } from '@/modules/links/shared/constants';
import { AmazonAffiliatePanel } from './amazon/AmazonAffiliatePanel';
import type { PanelProps } from './PanelProps';
import { EmptyPanel, PlaceholderPanel, UnsupportedPanel } from './placeholders';

export const panelTable: Record<LinkConfig, ComponentType<PanelProps>> = {
  [LinkConfig.layout]: PlaceholderPanel,
  [LinkConfig.thumbnail]: PlaceholderPanel,
  [LinkConfig.expressLink]: PlaceholderPanel,
  [LinkConfig.scheduledLink]: PlaceholderPanel,
  [LinkConfig.videoLink]: PlaceholderPanel,
  [LinkConfig.youtubeLink]: PlaceholderPanel,
  [LinkConfig.twitchLink]: PlaceholderPanel,
  [LinkConfig.facebookLink]: PlaceholderPanel,
  [LinkConfig.vimeoLink]: PlaceholderPanel,
  [LinkConfig.tikTokLink]: PlaceholderPanel,
  [LinkConfig.tikTokProfileLink]: PlaceholderPanel,
  [LinkConfig.clubhouseLink]: PlaceholderPanel,
  [LinkConfig.amazonAffiliate]: AmazonAffiliatePanel,
  [LinkConfig.priorityLink]: PlaceholderPanel,
  [LinkConfig.classicAnalytics]: PlaceholderPanel,
  [LinkConfig.paymentAnalytics]: PlaceholderPanel,
  [LinkConfig.commercePay]: PlaceholderPanel,
  [LinkConfig.request]: PlaceholderPanel,
  [LinkConfig.rssFeed]: PlaceholderPanel,
  [LinkConfig.mailchimp]: PlaceholderPanel,
  [LinkConfig.delete]: PlaceholderPanel,
  [LinkConfig.spring]: PlaceholderPanel,
  [LinkConfig.twitterLink]: PlaceholderPanel,
  [LinkConfig.gatedLink]: PlaceholderPanel,
  [LinkConfig.spotifyLink]: PlaceholderPanel,
  [LinkConfig.pinterestLink]: PlaceholderPanel,
  [LinkConfig.musicLink]: PlaceholderPanel,
  [LinkConfig.form]: PlaceholderPanel,
  [LinkConfig.productLink]: PlaceholderPanel,
  [LinkConfig.contactDetailsLink]: PlaceholderPanel,
  [LinkConfig.notifications]: PlaceholderPanel,
  [LinkConfig.extension]: PlaceholderPanel,
  [LinkConfig.notifySubscribers]: EmptyPanel,
  [LinkConfig.unsupported]: UnsupportedPanel,
  [LinkConfig.instagramProfileLink]: PlaceholderPanel,
  [LinkConfig.group]: PlaceholderPanel,
};
