const portrait = 16 / 9;

/** The size of a post, which is always in portrait. */
export const getPostDimensions = (width = 128) => ({ width, height: width * portrait });

export const postSize = getPostDimensions();
