/** The type of styles has no names for these, though browsers do. */
export const scrollSnap = {
  list: { scrollSnapType: 'y mandatory' },
  row: { scrollSnapAlign: 'center' },
};
