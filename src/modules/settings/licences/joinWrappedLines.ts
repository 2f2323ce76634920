const indentation = /^[ \t]+/gm;

/** A line break after a long line, unless the next one starts a paragraph, a list item or a copyright notice. */
const wrap = /^(.{50,}[^-=*\n])\n(?!\n|[-=*•]|\(?\w{1,2}[.)]\s|Copyright)/gm;

/** Licence texts are wrapped for 80 columns. Without that, their paragraphs fit a phone. */
export const joinWrappedLines = (text: string): string => text.replace(indentation, '').replace(wrap, '$1 ');
