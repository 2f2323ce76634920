import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { print, stripIgnoredCharacters } from 'graphql';

/** Generates operations as plain strings, for the uploader, which doesn't use Apollo. */
export const plugin: PluginFunction = (_schema, documents) =>
  documents
    .flatMap((file) => file.document?.definitions ?? [])
    .flatMap((node) =>
      'name' in node && node.name ? [{ name: node.name.value, text: stripIgnoredCharacters(print(node)) }] : [],
    )
    .map(({ name, text }) => `export const ${name}Text = ${JSON.stringify(text)};`)
    .join('\n');
