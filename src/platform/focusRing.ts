/**
 * Hides the browser's focus ring, for fields whose border shows the focus and for containers that only trap it.
 * `outlineStyle` is needed because browsers ignore the width of their default `auto` outline.
 */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
