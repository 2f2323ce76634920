/**
 * Runs what saves a drop. The list has rendered the new order by itself, and changing the cache in the same frame would
 * make the drop stutter.
 */
export const afterDrop = (save: () => void) => requestAnimationFrame(() => requestAnimationFrame(save));
