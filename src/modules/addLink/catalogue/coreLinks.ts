/*
 * Builds a fixed catalogue in the shape that the service's response is converted to: three
 * categories with eleven items between them. useLinkTypes returns this array whenever its query
 * has no categories, so tiles and search can use it like the loaded one. As a module constant it
 * keeps its identity, so memos that depend on it don't run again. Several items share
 * LinkType.Extension, so linkTypeId and not linkType tells Text, Document and GoFundMe apart.
 */
import { LinkType } from '@/modules/links/shared/constants';
import type { LinkTypeCategory, LinkTypeItem } from './categories';

/**
 * The empty search terms mean that search finds these items by their own texts and their
 * category's: "shopify" finds Product Gallery through its description. None is marked as a group,
 * so search drops none of them.
 */
const item = (linkTypeId: string, linkType: LinkType, title: string, description: string): LinkTypeItem => ({
  linkTypeId,
  linkType,
  title,
  description,
  searchTerms: [],
});

/** Stands in until the service's catalogue has loaded, or if it fails. Like that one, it isn't translated. */
export const CORE_LINKS: readonly LinkTypeCategory[] = [
  {
    category: {
      categoryId: 'share',
      title: 'Connect your content',
      description: 'Share your content directly on your Corvessa.',
    },
    linkTypes: [
      item('music', LinkType.MusicGeneric, 'Music', 'Embed or link to your music on every platform.'),
      item('video', LinkType.VideoGeneric, 'Video', 'Embed Youtube, Vimeo, TikTok or Facebook video.'),
      item('text-and-media', LinkType.Extension, 'Text', 'Display text and an optional button.'),
      item('header', LinkType.Header, 'Header', 'Clearly group your links.'),
      item('document', LinkType.Extension, 'Document', 'Upload a PDF to share with your visitors.'),
    ],
  },
  {
    category: {
      categoryId: 'sell',
      title: 'Make and collect money',
      description: 'Collect payments and sell products.',
    },
    linkTypes: [
      item('store', LinkType.Product, 'Product Gallery', 'Display products from Shopify or Spring.'),
      item('tip-jar', LinkType.CommercePay, 'Tip Jar', 'Collect tips and raise funds for your projects.'),
      item('requests', LinkType.Request, 'Requests', 'Receive requests and payments from your visitors.'),
      item('go-fund-me', LinkType.Extension, 'GoFundMe', 'Collect donations for causes you care about.'),
    ],
  },
  {
    category: {
      categoryId: 'grow',
      title: 'Grow your following',
      description: 'Connect with your audience and followers.',
    },
    linkTypes: [
      item('contact-form', LinkType.Form, 'Form', 'Receive messages and collect information.'),
      item('contact-details', LinkType.ContactDetails, 'Contact Form', 'Display your contact details.'),
    ],
  },
];
