/**
 * For a search that forgives no typing error. Case doesn't count, nor an "@" before a handle, nor the space that keyboards
 * put after a suggested word.
 */
export function matchesSearchTerm(text: string, searchTerm: string): boolean {
  const wanted = searchTerm.trim().replace(/^@/, '').toLowerCase();
  return text.toLowerCase().includes(wanted);
}
