export type Size = { width: number; height: number };
export type Point = { x: number; y: number };

/** The crop frame's edges, in points from the picture's top left corner. */
export type Edges = { left: number; top: number; right: number; bottom: number };

/** Which edges a drag moves. All four means that the whole frame moves. */
export type Grip = Record<keyof Edges, boolean>;

const MIN_SIZE = 56;
/** Touch slop around each crop edge, in points. */
const TOUCH_SLOP = 28;

/** Scales a size to fit the container, keeping its aspect ratio. */
export function fitInto({ width, height }: Size, container: Size): Size {
  const scale = Math.min(container.width / width, container.height / height);
  return { width: width * scale, height: height * scale };
}

/** The largest centered frame with this aspect ratio. */
export function initialFrame(picture: Size, aspectRatio: number): Edges {
  const { width, height } = fitInto({ width: aspectRatio, height: 1 }, picture);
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
  return [toStart <= TOUCH_SLOP && toStart <= toEnd, toEnd <= TOUCH_SLOP && toEnd < toStart];
}

/** Moves the gripped edges by `delta`, keeping the frame inside the picture and above the minimum size. */
export function dragFrame(frame: Edges, grip: Grip, delta: Point, picture: Size): Edges {
  const [left, right] = dragEnds([frame.left, frame.right], [grip.left, grip.right], delta.x, picture.width);
  const [top, bottom] = dragEnds([frame.top, frame.bottom], [grip.top, grip.bottom], delta.y, picture.height);
  return { left, top, right, bottom };
}

function dragEnds(
  [start, end]: [number, number],
  [holdsStart, holdsEnd]: [boolean, boolean],
  delta: number,
  length: number,
): [number, number] {
  const minSize = Math.min(MIN_SIZE, length);
  if (holdsStart && holdsEnd) {
    const moved = clamp(-start, delta, length - end);
    return [start + moved, end + moved];
  }
  if (holdsStart) return [clamp(0, start + delta, end - minSize), end];
  if (holdsEnd) return [start, clamp(start + minSize, end + delta, length)];
  return [start, end];
}

const clamp = (min: number, value: number, max: number): number => Math.max(min, Math.min(value, max));
