/** The type of styles has no names for these, though browsers do. */
export const scrollSnap = {
  // Not mandatory: a list couldn't get to rows that aren't drawn yet.
  list: { scrollSnapType: 'y proximity' },
  row: { scrollSnapAlign: 'center' },
};
