import type { Motif } from './MotifTile';

/** A sketch of a link on the public page: optional tiles above a row with the title. */
export type LayoutSketch = {
  motif: Motif;
  /** The small picture at the start of the row. */
  thumbnail?: 'square' | 'round';
  /** A play button on the first tile or, without tiles, at the end of the row. */
  isPlayable?: boolean;
  /** A fractional `columns` cuts the last tile off. `ratio` is a tile's width over its height. */
  tiles?: { columns: number; rows?: number; ratio: number };
};

const wide = { columns: 1, ratio: 16 / 9 };

export const layoutPictures = {
  'standard-classic': { motif: 'landscape', thumbnail: 'square' },
  'standard-featured': { motif: 'landscape', tiles: wide },
  'music-spotify-classic': { motif: 'record', thumbnail: 'square', isPlayable: true },
  'music-featured': { motif: 'record', tiles: wide },
  'spotify-featured': { motif: 'record', tiles: wide, isPlayable: true },
  'video-classic': { motif: 'landscape', thumbnail: 'square', isPlayable: true },
  'video-featured': { motif: 'landscape', tiles: wide, isPlayable: true },
  'youtube-channel-classic': { motif: 'person', thumbnail: 'round', isPlayable: true },
  'youtube-channel-featured': {
    motif: 'landscape',
    thumbnail: 'round',
    tiles: { columns: 1.4, ratio: 16 / 9 },
    isPlayable: true,
  },
  'tiktok-video-classic': { motif: 'person', thumbnail: 'square', isPlayable: true },
  'tiktok-video-featured': { motif: 'landscape', tiles: { columns: 1, ratio: 1 }, isPlayable: true },
  'tiktok-profile-classic': { motif: 'person', thumbnail: 'round' },
  'tiktok-profile-featured': { motif: 'person', thumbnail: 'round', tiles: { columns: 3, ratio: 5 / 8 } },
  'store-classic': { motif: 'bag', thumbnail: 'square' },
  'store-carousel': { motif: 'bag', tiles: { columns: 2.4, ratio: 1 } },
  'store-grid': { motif: 'bag', tiles: { columns: 3, rows: 2, ratio: 1 } },
} satisfies Record<string, LayoutSketch>;

export type LayoutPictureName = keyof typeof layoutPictures;
