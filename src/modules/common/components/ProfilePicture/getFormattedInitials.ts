/** The first letters of the first two words. A word may begin with an emoji, which stays whole. */
export function getFormattedInitials(text: string): string {
  const words = text.replace(/^@/, '').split(' ');
  const initials = words.map(([first = '']) => first).join('');
  return Array.from(initials.toUpperCase()).slice(0, 2).join('');
}
