import type { Drawing } from '../../shared/illustrations/drawing';

type Pose = {
  /** 1 is the end of the film's first clip, 2 that of its second. */
  at: number;
  /** The drawing's middle, in a picture 320 wide and 400 high. */
  x: number;
  y: number;
  size: number;
  turn: number;
  opacity: number;
};

/** What changes until a later pose. */
export type Change = Partial<Pose> & Pick<Pose, 'at'>;

/** A drawing around 0, 0 that moves from pose to pose. `moves` lists each property's values. */
export type Actor = { width: number; height: number; draw: Drawing; moves: Record<keyof Pose, number[]> };

/** Clips that follow each other. The last actor is in front. */
export type Film = readonly Actor[];

/** The first pose is at 0. */
export function poses(first: Partial<Pose> & Pick<Pose, 'x' | 'y'>, ...later: Change[]) {
  let pose: Pose = { at: 0, size: 1, turn: 0, opacity: 1, ...first };
  const all = [pose, ...later.map((changes) => (pose = { ...pose, ...changes }))];
  const each = (property: keyof Pose) => all.map((one) => one[property]);
  return {
    at: each('at'),
    x: each('x'),
    y: each('y'),
    size: each('size'),
    turn: each('turn'),
    opacity: each('opacity'),
  };
}

/** For something that appears in its place with a bounce. */
export const popUp = (x: number, y: number, at: number) =>
  poses({ x, y, size: 0, opacity: 0 }, { at }, { at: at + 0.1, size: 1.25, opacity: 1 }, { at: at + 0.16, size: 1 });
