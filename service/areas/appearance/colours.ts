/** Perceived brightness of "#RRGGBB" or "#RGB", from 0 to 255. An alpha channel is ignored. */
export function brightnessOf(colour: string): number {
  const digits = colour.length < 7 ? colour.replace(/[^#]/g, '$&$&') : colour;
  const channel = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16);
  return (channel(1) * 299 + channel(3) * 587 + channel(5) * 114) / 1000;
}

const differenceOf = (one: string, other: string) => Math.abs(brightnessOf(one) - brightnessOf(other));

/** The colour, or black or white where it would be hard to read. */
export function readableOn(background: string, colour: string): string {
  if (differenceOf(background, colour) >= 90) return colour;
  return brightnessOf(background) < 140 ? '#FFFFFF' : '#131415';
}

/** Whether an edge of this colour shows on the background. */
export const isVisibleOn = (background: string, colour: string): boolean => differenceOf(background, colour) >= 24;
