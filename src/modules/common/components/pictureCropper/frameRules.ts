export type Size = { width: number; height: number };
export type Point = { x: number; y: number };

/** Where the frame's edges lie on the picture, in points from its top left corner. */
export type Edges = { left: number; top: number; right: number; bottom: number };

/** What a finger has taken hold of: some edges, or all of them, which moves the frame. */
export type Grip = Record<keyof Edges, boolean>;

const SMALLEST = 56;
/** So far from an edge it still counts as touched. */
const REACH = 28;

/** The largest picture of these proportions that fits. */
export function fitInto({ width, height }: Size, room: Size): Size {
  const scale = Math.min(room.width / width, room.height / height);
  return { width: width * scale, height: height * scale };
}

/** The largest frame of this proportion, in the middle of the picture. */
export function firstFrame(picture: Size, proportion: number): Edges {
  const { width, height } = fitInto({ width: proportion, height: 1 }, picture);
  const left = (picture.width - width) / 2;
  const top = (picture.height - height) / 2;
  return { left, top, right: left + width, bottom: top + height };
}

export function gripAt({ x, y }: Point, frame: Edges): Grip {
  const [left, right] = touchedEnds(x, frame.left, frame.right);
  const [top, bottom] = touchedEnds(y, frame.top, frame.bottom);
  const isInside = !left && !right && !top && !bottom;
  return isInside ? { left: true, top: true, right: true, bottom: true } : { left, top, right, bottom };
}

/** At most one end, so that a small frame can still be made larger. */
function touchedEnds(at: number, start: number, end: number): [start: boolean, end: boolean] {
  const toStart = Math.abs(at - start);
  const toEnd = Math.abs(at - end);
  return [toStart <= REACH && toStart <= toEnd, toEnd <= REACH && toEnd < toStart];
}

/** The frame after its held edges were dragged. It neither leaves the picture nor gets too small to hold. */
export function dragFrame(frame: Edges, grip: Grip, by: Point, picture: Size): Edges {
  const [left, right] = dragEnds([frame.left, frame.right], [grip.left, grip.right], by.x, picture.width);
  const [top, bottom] = dragEnds([frame.top, frame.bottom], [grip.top, grip.bottom], by.y, picture.height);
  return { left, top, right, bottom };
}

function dragEnds(
  [start, end]: [number, number],
  [holdsStart, holdsEnd]: [boolean, boolean],
  by: number,
  length: number,
): [number, number] {
  const smallest = Math.min(SMALLEST, length);
  if (holdsStart && holdsEnd) {
    const moved = between(-start, by, length - end);
    return [start + moved, end + moved];
  }
  if (holdsStart) return [between(0, start + by, end - smallest), end];
  if (holdsEnd) return [start, between(start + smallest, end + by, length)];
  return [start, end];
}

const between = (least: number, value: number, most: number): number => Math.max(least, Math.min(value, most));
