export type Gear = { x: number; y: number; teeth: number; startAngle: number };

/** Arc length per tooth on the pitch circle, in points. Gears only mesh if it is the same for all. */
const pitch = 11;
const toothHeight = 7;

export const radiusOf = (teeth: number): number => (teeth * pitch) / (2 * Math.PI);

/** A gear around the origin, its first tooth pointing right, with a hole in its middle. */
export function gearPath(teeth: number): string {
  const middle = radiusOf(teeth);
  const inner = middle - toothHeight / 2;
  const outer = middle + toothHeight / 2;
  const step = (2 * Math.PI) / teeth;
  const point = (radius: number, angle: number) =>
    `${(radius * Math.cos(angle)).toFixed(2)} ${(radius * Math.sin(angle)).toFixed(2)}`;

  const outline = Array.from({ length: teeth }, (_, tooth) => {
    const angle = tooth * step;
    return [
      point(inner, angle - step * 0.3),
      point(outer, angle - step * 0.16),
      point(outer, angle + step * 0.16),
      point(inner, angle + step * 0.3),
    ].join('L');
  }).join('L');
  const hole = inner * 0.42;
  return `M${outline}ZM${hole} 0A${hole} ${hole} 0 1 0 ${-hole} 0A${hole} ${hole} 0 1 0 ${hole} 0Z`;
}

/** The gear that meshes with another one at the given angle from it. */
export function meshingGear(other: Gear, teeth: number, angle: number): Gear {
  const distance = radiusOf(other.teeth) + radiusOf(teeth);
  const radians = (angle * Math.PI) / 180;
  const toothOfOther = ((angle - other.startAngle) * other.teeth) / 360;
  return {
    x: other.x + distance * Math.cos(radians),
    y: other.y + distance * Math.sin(radians),
    teeth,
    // Where the other one has a tooth, this one has a gap.
    startAngle: angle + 180 - (360 / teeth) * (0.5 - toothOfOther),
  };
}
