/** "SENSITIVE_CONTENT" becomes "Sensitive Content". Only whitespace and underscores end a word. */
export const toTitleCase = (text: string): string =>
  text.replaceAll('_', ' ').replace(/\w\S*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
