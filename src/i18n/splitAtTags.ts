export type Segment = { tag?: string; text: string };

/** Splits "See <0>how</0>" into the plain "See " and "how" with tag 0. Tags can't be nested. */
export function splitAtTags(text: string): Segment[] {
  const segments: Segment[] = [];
  let end = 0;
  for (const match of text.matchAll(/<(\w+)>(.*?)<\/\1>/gs)) {
    segments.push({ text: text.slice(end, match.index) }, { tag: match[1], text: match[2] ?? '' });
    end = match.index + match[0].length;
  }
  segments.push({ text: text.slice(end) });
  return segments.filter((segment) => segment.text !== '');
}
