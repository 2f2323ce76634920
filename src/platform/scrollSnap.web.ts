/** Untyped because React Native's style types lack these CSS properties. */
export const scrollSnap = {
  // With `mandatory`, the list couldn't scroll to rows that aren't rendered yet.
  list: { scrollSnapType: 'y proximity' },
  row: { scrollSnapAlign: 'center' },
};
