import { cloneElement, Fragment, type ReactElement } from 'react';
import { useLanguageStore } from './language';
import { splitAtTags } from './splitAtTags';
import type { AnyTextKey, TextValues } from './TextKey';
import { fillPlaceholders, templateFor, type Values } from './translate';

type Props<Key extends AnyTextKey> = {
  text: Key;
  /** The element that wraps each tag's content, by tag name or number. Other tags render as plain text. */
  components: Readonly<Record<string, ReactElement>>;
} & (object extends TextValues<Key> ? { values?: TextValues<Key> } : { values: TextValues<Key> });

/** Renders a text that contains tags. Use it inside a `Text`, unless all of it is tagged and each tag is a `Text`. */
export function RichText<Key extends AnyTextKey>({ text, components, values }: Props<Key>) {
  const texts = useLanguageStore((state) => state.texts);
  const allValues: Values = values ?? {};
  // Split before interpolating, so that a value such as a link's title can't inject tags.
  return splitAtTags(templateFor(texts, text, allValues.count)).map((segment, index) => {
    const content = fillPlaceholders(segment.text, allValues);
    const component = segment.tag === undefined ? undefined : components[segment.tag];
    return component ? cloneElement(component, { key: index }, content) : <Fragment key={index}>{content}</Fragment>;
  });
}
