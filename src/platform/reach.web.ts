const known = new Set<number>();

/** Browsers know no `hitSlop`: an invisible part of the element stands out over its edges instead. */
export function reach(points: number) {
  if (!known.has(points)) {
    known.add(points);
    const rule = document.createElement('style');
    rule.textContent = `[data-reach="${points}"]::before { content: ""; position: absolute; inset: -${points}px }`;
    document.head.append(rule);
  }
  return { dataSet: { reach: points } };
}
