/**
 * Browsers ring whatever has the focus. A field that shows it by its border needs no second one, and a view that only
 * holds the focus for its content none at all. The width alone would leave the browser's own kind of ring standing.
 */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
