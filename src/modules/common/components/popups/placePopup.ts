import type { Rect } from './useAnchor';

type Size = { width: number; height: number };

const gap = 4;
const margin = 8;

/**
 * Positions a popup below its anchor, or above if it doesn't fit. It is aligned with the anchor's side that is nearer
 * to a screen edge, and kept on screen.
 */
export function placePopup(anchor: Rect, popup: Size, screen: Size): { left: number; top: number } {
  const isAtRight = anchor.x + anchor.width / 2 > screen.width / 2;
  const idealLeft = isAtRight ? anchor.x + anchor.width - popup.width : anchor.x;
  const below = anchor.y + anchor.height + gap;
  const fitsBelow = below + popup.height + margin <= screen.height;
  const top = fitsBelow ? below : anchor.y - gap - popup.height;
  return {
    left: Math.max(margin, Math.min(idealLeft, screen.width - popup.width - margin)),
    top: Math.max(margin, top),
  };
}
