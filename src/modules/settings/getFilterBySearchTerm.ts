/** Whether a search finds `text`. Case doesn't count, nor an "@" that the user puts before a handle. */
export const getFilterBySearchTerm = (searchTerm: string, text: string): boolean =>
  text.toLowerCase().includes(searchTerm.toLowerCase().replace(/^@/, ''));
