/**
 * Holds the colour sets for drawings. A drawing function takes one whole set and picks colours by
 * role, so the five colours of a set have to work together.
 */
export type Palette = {
  /** Background colour. */
  wall: string;
  table: string;
  /** The object's main colour. */
  body: string;
  light: string;
  dark: string;
};

/**
 * The tuple type demands at least one palette, so the first entry is typed as a palette even under
 * strict index checks.
 */
export const PALETTES: readonly [Palette, ...Palette[]] = [
  { wall: '#F1E6D8', table: '#E0CDB6', body: '#C4623A', light: '#FAF3EA', dark: '#4A2E21' },
  { wall: '#DDE9E6', table: '#C2D6D2', body: '#2F6F73', light: '#F3F8F6', dark: '#163A3C' },
  { wall: '#F7E3DE', table: '#EBCBC3', body: '#B4534C', light: '#FDF4F1', dark: '#582623' },
  { wall: '#E6EADA', table: '#CFD7BB', body: '#6C803F', light: '#F6F8EC', dark: '#323C1D' },
  { wall: '#E4E1F0', table: '#CBC5E0', body: '#5C4F8E', light: '#F5F3FB', dark: '#2A2447' },
  { wall: '#FBECCB', table: '#F2DAA0', body: '#DD9C1F', light: '#FFF9E9', dark: '#5B3F09' },
  { wall: '#D9E6F2', table: '#BED3E6', body: '#35699B', light: '#F2F7FC', dark: '#16314B' },
  { wall: '#2D3242', table: '#232735', body: '#E5B268', light: '#F6EAD6', dark: '#7A5A31' },
];
