import type { ComponentType } from 'react';
import { LinkConfig } from '@/modules/links/shared/constants';
import { AmazonAffiliatePanel } from './amazon/AmazonAffiliatePanel';
import { FormLinkPanel } from './form/FormLinkPanel';
import { LayoutPanel } from './layout/LayoutPanel';
import { GateLinkPanel } from './lock/GateLinkPanel';
import type { PanelProps } from './PanelProps';
import { RequestLinkPanel, SupportMeLinkPanel } from './payment/PaymentPanel';
import { EmptyPanel, PlaceholderPanel, UnsupportedPanel } from './placeholders';
import { PriorityLinkPanel } from './priority/PriorityLinkPanel';
import { ExpressLinkPanel } from './redirect/ExpressLinkPanel';
import { ScheduledLinkPanel } from './schedule/ScheduledLinkPanel';
import { ThumbnailPanel } from './thumbnail/ThumbnailPanel';

export const panelTable: Record<LinkConfig, ComponentType<PanelProps>> = {
  [LinkConfig.layout]: LayoutPanel,
  [LinkConfig.thumbnail]: ThumbnailPanel,
  [LinkConfig.expressLink]: ExpressLinkPanel,
  [LinkConfig.scheduledLink]: ScheduledLinkPanel,
  [LinkConfig.videoLink]: PlaceholderPanel,
  [LinkConfig.youtubeLink]: PlaceholderPanel,
  [LinkConfig.twitchLink]: PlaceholderPanel,
  [LinkConfig.facebookLink]: PlaceholderPanel,
  [LinkConfig.vimeoLink]: PlaceholderPanel,
  [LinkConfig.tikTokLink]: PlaceholderPanel,
  [LinkConfig.tikTokProfileLink]: PlaceholderPanel,
  [LinkConfig.clubhouseLink]: PlaceholderPanel,
  [LinkConfig.amazonAffiliate]: AmazonAffiliatePanel,
  [LinkConfig.priorityLink]: PriorityLinkPanel,
  [LinkConfig.classicAnalytics]: PlaceholderPanel,
  [LinkConfig.paymentAnalytics]: PlaceholderPanel,
  [LinkConfig.commercePay]: SupportMeLinkPanel,
  [LinkConfig.request]: RequestLinkPanel,
  [LinkConfig.rssFeed]: PlaceholderPanel,
  [LinkConfig.mailchimp]: PlaceholderPanel,
  [LinkConfig.delete]: PlaceholderPanel,
  [LinkConfig.spring]: PlaceholderPanel,
  [LinkConfig.twitterLink]: PlaceholderPanel,
  [LinkConfig.gatedLink]: GateLinkPanel,
  [LinkConfig.spotifyLink]: PlaceholderPanel,
  [LinkConfig.pinterestLink]: PlaceholderPanel,
  [LinkConfig.musicLink]: PlaceholderPanel,
  [LinkConfig.form]: FormLinkPanel,
  [LinkConfig.productLink]: PlaceholderPanel,
  [LinkConfig.contactDetailsLink]: PlaceholderPanel,
  [LinkConfig.notifications]: PlaceholderPanel,
  [LinkConfig.extension]: PlaceholderPanel,
  [LinkConfig.notifySubscribers]: EmptyPanel,
  [LinkConfig.unsupported]: UnsupportedPanel,
  [LinkConfig.instagramProfileLink]: PlaceholderPanel,
  [LinkConfig.group]: PlaceholderPanel,
};
