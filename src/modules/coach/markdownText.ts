import { lexer, type Token, type Tokens } from 'marked';

/** The named entities that occur in prose. The lexer itself decodes the numeric ones. */
const entities = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['nbsp', '\u00A0'],
  ['hellip', '…'],
  ['ndash', '–'],
  ['mdash', '—'],
  ['lsquo', '‘'],
  ['rsquo', '’'],
  ['ldquo', '“'],
  ['rdquo', '”'],
  ['bull', '•'],
  ['middot', '·'],
  ['rarr', '→'],
  ['copy', '©'],
  ['reg', '®'],
  ['trade', '™'],
  ['euro', '€'],
  ['pound', '£'],
]);

export const decodeEntities = (text: string): string =>
  text.replace(/&([a-z]+);/g, (entity, name: string) => entities.get(name) ?? entity);

const textOfHtml = (html: string): string =>
  decodeEntities(html.replace(/<br\s*\/?>/gi, '\n').replace(/<!--.*?-->|<[^>]*>/gs, ''));

/** No real answer nests deeper, and a phone can't render views that do. */
const MAX_DEPTH = 24;

const depthOf = ({ items, tokens }: Tokens.Generic): number => 1 + Math.max(0, ...(items ?? tokens ?? []).map(depthOf));

/** Text that nests too deep comes back as it is, in one token. */
export function parseMarkdown(markdown: string): readonly Token[] {
  try {
    const tokens = lexer(markdown);
    if (depthOf({ type: 'root', raw: '', tokens }) <= MAX_DEPTH) return tokens;
  } catch {
    // The lexer calls itself at every level, until the stack overflows.
  }
  return [{ type: 'text', raw: markdown, text: markdown }];
}

/** A token's text without any markup. Of HTML it is what stands between the tags, and of a picture its description. */
export function textOf({ type, raw, text, href, items, tokens }: Tokens.Generic): string {
  if (type === 'html') return textOfHtml(raw);
  if (type === 'br') return '\n';
  const parts: readonly Token[] = items ?? tokens ?? [];
  if (parts.length > 0) return parts.map(textOf).join(type === 'list' || type === 'list_item' ? '\n' : '');
  return decodeEntities(text || href || raw);
}

export const plainText = (markdown: string): string => parseMarkdown(markdown).map(textOf).join('');
