export type Piece = { tag?: string; text: string };

/** Cuts "See <0>how</0>" into the plain "See " and the "how" of tag 0. Tags don't nest. */
export function splitAtTags(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of text.matchAll(/<(\w+)>(.*?)<\/\1>/gs)) {
    pieces.push({ text: text.slice(end, match.index) }, { tag: match[1], text: match[2] ?? '' });
    end = match.index + match[0].length;
  }
  pieces.push({ text: text.slice(end) });
  return pieces.filter((piece) => piece.text !== '');
}
