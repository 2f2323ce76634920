/** Posts are always in portrait. */
export const getPostDimensions = (width = 128) => ({ width, height: (width * 16) / 9 });
