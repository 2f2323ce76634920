/*
 * Builds props that enlarge a pressable's touch area, sharing one style rule among all elements
 * with the same inset.
 */
import type { Insets } from 'react-native';

const insetsWithRule = new Set<string>();

/** react-native-web ignores `hitSlop`, so an invisible `::before` element extends the touch area instead. */
export function hitSlopProps(points: number | Insets) {
  const sides = typeof points === 'number' ? [points] : [points.top, points.right, points.bottom, points.left];
  // Negative insets reach outwards: 8 gives `-8px`, and `{ top: 4 }` gives `-4px 0px 0px 0px`.
  const inset = sides.map((side) => `${-(side ?? 0)}px`).join(' ');
  if (!insetsWithRule.has(inset)) {
    insetsWithRule.add(inset);
    const rule = document.createElement('style');
    rule.textContent = `[data-hit-slop="${inset}"]::before { content: ""; position: absolute; inset: ${inset} }`;
    document.head.append(rule);
  }
  return { dataSet: { hitSlop: inset } };
}
