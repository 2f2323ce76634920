const width = 128;

/** Posts are always in portrait. */
export const postSize = { width, height: (width * 16) / 9 };
