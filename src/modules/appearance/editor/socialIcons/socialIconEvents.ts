/*
 * Turns changes to social icons into link events. Saving, removing and reordering all build on
 * payloadOf, which blanks the URL of personal types, so an event added here should take its URL
 * from there too.
 */
import { SocialLinkType } from '@/api/generated/enumerations';
import type { SocialLinkInput } from '@/api/generated/types';
import { linkEvents } from '@/modules/links/shared/events/linkEvents';
import { randomId } from '@/platform/random';
import type { SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { getSocialLinkDomainUrl } from '../../shared/socialIcons/socialPlatforms';

/** Their URLs are personal data, which events must not carry. */
const personalTypes: readonly SocialLinkType[] = [
  SocialLinkType.EmailAddress,
  SocialLinkType.Phone,
  SocialLinkType.Whatsapp,
];

/**
 * The id has a new random part on each call, so two events about one icon have different ids. A
 * phone icon is sent with an empty url, but its type still stands in platform.
 */
const payloadOf = ({ type, url }: Pick<SocialLinkInput, 'type' | 'url'>, title: string) => ({
  id: `${randomId()}-SocialIcon-${type}`,
  title,
  url: personalTypes.includes(type) ? '' : url,
  category: 'Social Icon' as const,
  platform: type,
});

const outbound = { linkInteractionBehaviour: 'Outbound Link' } as const;

/** `title` is that of the page on which the icon was entered. */
export function trackIconSaved(icon: SocialLinkInput, title: string, isNew: boolean): void {
  const link = {
    ...payloadOf(icon, title),
    ...outbound,
    visibility: 'Visible' as const,
    status: icon.active ? ('Active' as const) : ('Inactive' as const),
    urlDomain: getSocialLinkDomainUrl(icon.type),
    creationMethod: 'Entered URL' as const,
  };
  // The caller must judge isNew by the URL from before the save: an empty one means a created
  // link, any other a changed URL.
  if (isNew) linkEvents.trackLinkCreated('Profile Appearance', link);
  else linkEvents.trackLinkSettingChanged('Changed', 'URL', link);
}

export const trackIconRemoved = (type: SocialLinkType, title: string): void =>
  linkEvents.trackLinkRemoved('Deleted', { ...payloadOf({ type, url: '' }, title), ...outbound });

/**
 * Sends one event for each icon it is given, so three icons make three events. The title is the
 * platform's name here, not that of a page.
 */
export function trackIconsReordered(icons: readonly SocialIconConfig[]): void {
  for (const icon of icons) {
    linkEvents.trackLinkSettingChanged('Changed', 'Visibility', {
      ...payloadOf(icon, icon.name),
      visibility: icon.active ? 'Visible' : 'Hidden',
    });
  }
}
