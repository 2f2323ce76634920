/** Formats a font name for the `fontFamily` style. */
export const fontName = (name: string): string => name;
