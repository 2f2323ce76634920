import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { Kind, print, stripIgnoredCharacters, visit } from 'graphql';
import type { DefinitionNode, FragmentDefinitionNode, OperationDefinitionNode } from 'graphql';
import { assertEndpoint } from './assertEndpoint.ts';

/**
 * Generates a document and hooks for every operation, and a document for every fragment.
 * Names are the operation's own with a capital first letter, so `getLinks` gives `GetLinksDocument` and `useGetLinksQuery`.
 */
export const plugin: PluginFunction = (_schema, documents) => {
  const definitions = documents.flatMap((file) => file.document?.definitions ?? []);
  const fragments = inDependencyOrder(definitions.filter(isFragment));
  const operations = definitions.filter(isOperation);
  operations.forEach(assertEndpoint);
  return {
    prepend: [
      `import { createLazyQueryHook, createMutationHook, createQueryHook, createSuspenseQueryHook, lazyDefinition, lazyDocument } from '../runtime';`,
      `import type * as Types from './types';`,
    ],
    content: [
      ...fragments.map((fragment) => `const ${fragment.name.value} = ${definition(fragment)};`),
      ...fragments.map((fragment) => fragmentDocument(fragment, fragments)),
      ...operations.flatMap((operation) => [operationDocument(operation, fragments), ...hooks(operation)]),
    ].join('\n'),
  };
};

const isFragment = (node: DefinitionNode): node is FragmentDefinitionNode => node.kind === Kind.FRAGMENT_DEFINITION;
const isOperation = (node: DefinitionNode): node is OperationDefinitionNode => node.kind === Kind.OPERATION_DEFINITION;

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Marks a call as free of side effects, so that the bundler drops the exports that nobody imports. */
const PURE = '/* @__PURE__ */';

const definition = (node: DefinitionNode) =>
  `${PURE} lazyDefinition(${JSON.stringify(stripIgnoredCharacters(print(node)))})`;

function fragmentDocument(fragment: FragmentDefinitionNode, fragments: FragmentDefinitionNode[]) {
  const name = fragment.name.value;
  const parts = [name, ...fragmentsUsedBy(fragment, fragments)];
  return `export const ${name}FragmentDoc = ${PURE} lazyDocument<Types.${capitalised(name)}Fragment, Record<string, never>>([${parts.join(', ')}]);`;
}

function operationDocument(operation: OperationDefinitionNode, fragments: FragmentDefinitionNode[]) {
  const name = capitalised(operation.name?.value ?? '');
  const type = `Types.${name}${capitalised(operation.operation)}`;
  const parts = [definition(operation), ...fragmentsUsedBy(operation, fragments)];
  return `export const ${name}Document = ${PURE} lazyDocument<${type}, ${type}Variables>([${parts.join(', ')}]);`;
}

function hooks(operation: OperationDefinitionNode) {
  const name = capitalised(operation.name?.value ?? '');
  if (operation.operation === 'mutation')
    return [`export const use${name}Mutation = ${PURE} createMutationHook(${name}Document);`];
  return [
    `export const use${name}Query = ${PURE} createQueryHook(${name}Document);`,
    `export const use${name}LazyQuery = ${PURE} createLazyQueryHook(${name}Document);`,
    `export const use${name}SuspenseQuery = ${PURE} createSuspenseQueryHook(${name}Document);`,
  ];
}

/** The names of all fragments that a definition needs, dependencies first. */
function fragmentsUsedBy(
  node: DefinitionNode,
  fragments: FragmentDefinitionNode[],
  found = new Set<string>(),
): string[] {
  visit(node, {
    FragmentSpread: ({ name }) => {
      const fragment = fragments.find((candidate) => candidate.name.value === name.value);
      if (!fragment || found.has(name.value)) return;
      fragmentsUsedBy(fragment, fragments, found);
      found.add(name.value);
    },
  });
  return [...found];
}

function inDependencyOrder(fragments: FragmentDefinitionNode[]) {
  const names = new Set(
    fragments.flatMap((fragment) => [...fragmentsUsedBy(fragment, fragments), fragment.name.value]),
  );
  return [...names].flatMap((name) => fragments.filter((fragment) => fragment.name.value === name));
}
