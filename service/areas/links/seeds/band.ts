/*
 * Builds a short list of links for a band: an album, a video and a plain link for bookings.
 */
import type { LinkDetails } from '../link.ts';
import type { SeedTools } from './tools.ts';

/**
 * `picture` supplies the whole `modifiers` of the album; the other two links set none.
 */
export const bandLinks = ({ picture }: SeedTools): LinkDetails[] => [
  {
    type: 'BANDCAMP_ALBUM',
    title: 'Night Ferry: Crossing',
    url: 'https://nightferry.bandcamp.com/album/crossing',
    modifiers: picture('crossing'),
  },
  { type: 'YOUTUBE_VIDEO', title: 'Four friends in a lift', url: 'https://www.youtube.com/watch?v=four-friends' },
  { type: 'CLASSIC', title: 'Ask us to play', url: 'https://nightferry.example.com/booking' },
];
