import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { isAbstractType } from 'graphql';

/** Generates the `possibleTypes` that the cache needs to match fragments on unions and interfaces. */
export const plugin: PluginFunction = (schema) => {
  const abstractTypes = Object.values(schema.getTypeMap()).filter(isAbstractType);
  const possible = abstractTypes.map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
  return `export const possibleTypes = ${JSON.stringify(Object.fromEntries(possible), null, 2)};`;
};
