import { SocialLinkType } from '@/api/generated/enumerations';

/** Types that don't belong to a single platform, such as e-mail, have no entry. */
const domains: Partial<Record<SocialLinkType, string>> = {
  [SocialLinkType.Airchat]: 'www.getairchat.com',
  [SocialLinkType.Amazon]: 'www.amazon.com',
  [SocialLinkType.AndroidPlayStore]: 'www.play.google.com',
  [SocialLinkType.AppleAppStore]: 'www.apps.apple.com',
  [SocialLinkType.AppleMusic]: 'www.music.apple.com',
  [SocialLinkType.ApplePodcast]: 'www.podcasts.apple.com',
  [SocialLinkType.Bandcamp]: 'www.username.bandcamp.com',
  [SocialLinkType.Bereal]: 'www.bere.al',
  [SocialLinkType.Bluesky]: 'www.bsky.app',
  [SocialLinkType.Cameo]: 'www.cameo.com',
  [SocialLinkType.Clubhouse]: 'www.clubhouse.com',
  [SocialLinkType.Discord]: 'www.discord.com',
  [SocialLinkType.Etsy]: 'www.etsy.com',
  [SocialLinkType.Facebook]: 'www.facebook.com',
  [SocialLinkType.Github]: 'www.github.com',
  [SocialLinkType.Instagram]: 'www.instagram.com',
  [SocialLinkType.Kick]: 'www.kick.com',
  [SocialLinkType.Linkedin]: 'www.linkedin.com',
  [SocialLinkType.Mastodon]: 'www.mastodon.social',
  [SocialLinkType.Patreon]: 'www.patreon.com',
  [SocialLinkType.Payment]: 'www.venmo.com',
  [SocialLinkType.Pinterest]: 'www.pinterest.com',
  [SocialLinkType.Poshmark]: 'www.poshmark.com',
  [SocialLinkType.Signal]: 'www.signal.org',
  [SocialLinkType.Snapchat]: 'www.snapchat.com',
  [SocialLinkType.Soundcloud]: 'www.soundcloud.com',
  [SocialLinkType.Spotify]: 'www.open.spotify.com',
  [SocialLinkType.Substack]: 'www.username.substack.com',
  [SocialLinkType.Telegram]: 'www.t.me',
  [SocialLinkType.Threads]: 'www.threads.net',
  [SocialLinkType.Tiktok]: 'www.tiktok.com',
  [SocialLinkType.Twitch]: 'www.twitch.tv',
  [SocialLinkType.X]: 'www.x.com',
  [SocialLinkType.Youtube]: 'www.youtube.com',
};

/** The platform's host as social icon events report it: always with "www". */
export const getSocialLinkDomainUrl = (type: SocialLinkType): string => domains[type] ?? '';
