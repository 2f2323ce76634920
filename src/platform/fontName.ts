/** A typeface's name as a style takes it. */
export const fontName = (name: string): string => name;
