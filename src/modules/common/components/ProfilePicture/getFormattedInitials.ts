/** The first letters of the first two words. A word may begin with an emoji, which stays whole. */
export function getFormattedInitials(text: string): string {
  const words = text.replace(/^@/, '').split(' ');
  const initials = words.map((word) => String.fromCodePoint(...firstCodePoint(word))).join('');
  return Array.from(initials.toUpperCase()).slice(0, 2).join('');
}

function firstCodePoint(word: string): number[] {
  const code = word.codePointAt(0);
  return code === undefined ? [] : [code];
}
