/**
 * For a search that forgives no typing error. Case doesn't count, nor the space that keyboards put after a suggested word.
 */
export const matchesSearchTerm = (text: string, searchTerm: string): boolean =>
  text.toLowerCase().includes(searchTerm.trim().toLowerCase());

/** The same for names that may be typed as handles, with an "@". */
export const matchesHandle = (name: string, searchTerm: string): boolean =>
  matchesSearchTerm(name, searchTerm.trim().replace(/^@/, ''));
