/** The logo's measurements, from its centre. The ring is open on the right, between `end` and its mirror image. */
export const markGeometry = {
  size: 632,
  radius: 256,
  strokeWidth: 120,
  end: { x: 203, y: 156 },
  dot: { x: 230, radius: 74 },
};
