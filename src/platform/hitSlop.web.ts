import type { Insets } from 'react-native';

const known = new Set<string>();

/** Browsers know no `hitSlop`: an invisible part of the element stands out over its edges instead. */
export function hitSlopProps(points: number | Insets) {
  const sides = typeof points === 'number' ? [points] : [points.top, points.right, points.bottom, points.left];
  const inset = sides.map((side) => `${-(side ?? 0)}px`).join(' ');
  if (!known.has(inset)) {
    known.add(inset);
    const rule = document.createElement('style');
    rule.textContent = `[data-hit-slop="${inset}"]::before { content: ""; position: absolute; inset: ${inset} }`;
    document.head.append(rule);
  }
  return { dataSet: { hitSlop: inset } };
}
