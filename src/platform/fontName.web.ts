/** Browsers need quotes around a name with a dot. */
export const fontName = (name: string): string => `"${name}"`;
