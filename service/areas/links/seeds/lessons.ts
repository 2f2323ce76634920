/*
 * Builds two links for a music teacher, a page about lessons and a playlist.
 */
import type { LinkDetails } from '../link.ts';

/**
 * Needs no seed tools, because neither link has a picture, a provider or a schedule.
 */
export const lessonLinks = (): LinkDetails[] => [
  { type: 'CLASSIC', title: 'Guitar lessons, online or in Södermalm', url: 'https://theolind.example.com/lessons' },
  {
    type: 'YOUTUBE_PLAYLIST',
    title: 'Ten chords for ten songs',
    url: 'https://www.youtube.com/playlist?list=ten-chords',
  },
];
