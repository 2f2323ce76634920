/*
 * Builds the icons an account starts with from its story and username. The order of the keys in
 * URLS becomes the position, so moving an entry also decides whether it starts active.
 */
import type { Account, Story } from '../../base/people.ts';

export type SocialIcon = { type: string; url: string; active: boolean; position: number };

const URLS: Record<Story, (name: string) => Record<string, string>> = {
  // Five entries, so WEBSITE at position 4 is the one that starts inactive.
  potter: (name) => ({
    INSTAGRAM: `https://instagram.com/${name}`,
    TIKTOK: `https://tiktok.com/${name}`,
    PINTEREST: `https://pinterest.com/${name}`,
    EMAIL_ADDRESS: `mailto:hello@${name}.example`,
    WEBSITE: `https://${name}.example`,
  }),
  // Eight entries: those from X on start inactive.
  musician: (name) => ({
    SPOTIFY: `https://open.spotify.com/artist/${name}`,
    INSTAGRAM: `https://instagram.com/${name}`,
    YOUTUBE: `https://youtube.com/@${name}`,
    BANDCAMP: `https://${name}.bandcamp.com`,
    X: `https://x.com/${name}`,
    SOUNDCLOUD: `https://soundcloud.com/${name}`,
    TWITCH: `https://twitch.tv/${name}`,
    LINKEDIN: `https://linkedin.com/in/${name}`,
  }),
  beginner: (name) => ({ INSTAGRAM: `https://instagram.com/${name}` }),
  // No icons, so the first one saved gets position 0.
  empty: () => ({}),
};

/** Icons after the fourth are inactive. */
export const seedSocialIcons = ({ story, username }: Account): SocialIcon[] =>
  Object.entries(URLS[story](username)).map(([type, url], position) => ({
    type,
    url,
    active: position < 4,
    position,
  }));
