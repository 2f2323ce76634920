import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { isAbstractType } from 'graphql';

/** Writes which records can stand for each union and interface: without that, the cache warns of every variant. */
export const plugin: PluginFunction = (schema) => {
  const abstractTypes = Object.values(schema.getTypeMap()).filter(isAbstractType);
  const possible = abstractTypes.map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
  return `export const possibleTypes = ${JSON.stringify(Object.fromEntries(possible), null, 2)};`;
};
