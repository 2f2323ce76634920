import { cloneElement, Fragment, type ReactElement } from 'react';
import { useLanguageStore } from './language';
import { splitAtTags } from './splitAtTags';
import type { AnyTextKey, TextValues } from './TextKey';
import { fillPlaceholders, templateFor, type Values } from './translate';

type Props<Key extends AnyTextKey> = {
  text: Key;
  /** The element that each tag's words go into, by the tag's name or number. Words of other tags stay plain. */
  components: Readonly<Record<string, ReactElement>>;
} & (object extends TextValues<Key> ? { values?: TextValues<Key> } : { values: TextValues<Key> });

/** A text with tagged words, for use inside a `Text`. */
export function RichText<Key extends AnyTextKey>({ text, components, values }: Props<Key>) {
  const texts = useLanguageStore((shown) => shown.texts);
  const given: Values = values ?? {};
  // Cut first and filled afterwards: a link's title must not bring tags of its own.
  return splitAtTags(templateFor(texts, text, given.count)).map((piece, index) => {
    const words = fillPlaceholders(piece.text, given);
    const component = piece.tag === undefined ? undefined : components[piece.tag];
    return component ? cloneElement(component, { key: index }, words) : <Fragment key={index}>{words}</Fragment>;
  });
}
