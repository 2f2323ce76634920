/** An SVG drawing as a CSS image. */
export const cssUrl = (svg: string): string => `url("data:image/svg+xml,${encodeURIComponent(svg)}")`;
