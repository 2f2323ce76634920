/** "go-fund-me" becomes "Go Fund Me". */
export const kebabToTitleCase = (text: string): string =>
  text
    .toLowerCase()
    .replaceAll('-', ' ')
    .replace(/(^|\s)(\w)/g, (start) => start.toUpperCase());
