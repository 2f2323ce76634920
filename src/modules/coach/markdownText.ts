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

/** A token's text without any markup. Of HTML it is what stands between the tags, and of a picture its description. */
export function textOf({ type, raw, text, href, items, tokens }: Tokens.Generic): string {
  if (type === 'html') return textOfHtml(raw);
  if (type === 'br') return '\n';
  const parts: readonly Token[] = items ?? tokens ?? [];
  if (parts.length > 0) return parts.map(textOf).join(type === 'list' ? '\n' : '');
  return decodeEntities(text || href || raw);
}

export const plainText = (markdown: string): string => lexer(markdown).map(textOf).join('');
