import type { Types } from '@graphql-codegen/plugin-helpers';
import { Kind, print, stripIgnoredCharacters, visit } from 'graphql';
import type { FragmentDefinitionNode, OperationDefinitionNode } from 'graphql';
import { basename, dirname } from 'node:path';
import { assertEndpoint } from './assertEndpoint.ts';

/**
 * Generates a document and hooks for every operation, and a document for every fragment.
 * Names are the operation's own with a capital first letter, so `getLinks` gives `GetLinksDocument` and `useGetLinksQuery`.
 *
 * Each file of operations becomes a module, so that a screen's operations load with the screen. Code imports all of them
 * from the index, `operations.ts`, which the build skips (`tools/expo/directImports.js`).
 */
export const preset: Types.OutputPreset = {
  buildGeneratesSection({ baseOutputDir, documents, ...options }) {
    const modules = modulesOf(documents);
    const files = [
      { filename: 'operations.ts', content: modules.map(reExport).join('\n') },
      ...modules.map((module) => ({ filename: `${module.path}.ts`, content: contentOf(module, modules) })),
    ];
    return files.map(({ filename, content }) => ({
      ...options,
      filename: baseOutputDir + filename,
      documents: [],
      plugins: [{ content: {} }],
      pluginMap: { content: { plugin: () => content } },
    }));
  },
};

/** A generated module: its exports, each with the expression that creates it. */
type Module = { path: string; values: Map<string, string> };

function modulesOf(documents: Types.DocumentFile[]): Module[] {
  const definitions = documents.flatMap(({ document }) => document?.definitions ?? []);
  const fragments = definitions.filter((node) => node.kind === Kind.FRAGMENT_DEFINITION);
  const operations = definitions.filter((node) => node.kind === Kind.OPERATION_DEFINITION);
  operations.forEach(assertEndpoint);

  const files = documents.map(({ location = '', document }) => {
    const isInFile = (node: FragmentDefinitionNode | OperationDefinitionNode) => document?.definitions.includes(node);
    const ownFragments = fragments.filter(isInFile);
    return {
      path: `operations/${basename(dirname(location))}/${basename(location, '.graphql')}`,
      values: new Map([
        ...ownFragments.map((fragment) => [fragment.name.value + PART, definition(fragment)] as const),
        ...ownFragments.map((fragment) => fragmentDocument(fragment, fragments)),
        ...operations.filter(isInFile).flatMap((operation) => operationValues(operation, fragments)),
      ]),
    };
  });
  // In a module of their own, or the bundler would keep Apollo's Suspense code for hooks that no screen uses.
  const suspenseQueries = { path: 'operations/suspenseQueries', values: new Map(operations.flatMap(suspenseValues)) };
  return [...files, suspenseQueries];
}

const reExport = ({ path, values }: Module): string =>
  `export { ${[...values.keys()].filter((name) => !name.endsWith(PART)).join(', ')} } from '@/api/generated/${path}';`;

const runtimeModules = {
  '@/api/runtime': ['lazyDefinition', 'lazyDocument', 'createQueryHook', 'createLazyQueryHook', 'createMutationHook'],
  '@/api/suspenseRuntime': ['createSuspenseQueryHook'],
};

function contentOf(module: Module, modules: Module[]): string {
  const code = [...module.values].map(([name, value]) => `export const ${name} = ${value};`).join('\n');
  const identifiers = new Set(code.replaceAll(/"(?:[^"\\]|\\.)*"/g, '').match(/\w+/g));
  const sources = [
    ...Object.entries(runtimeModules),
    ...modules
      .filter((other) => other !== module)
      .map(({ path, values }) => [`@/api/generated/${path}`, [...values.keys()]] as const),
  ];
  const imports = sources.flatMap(([source, names]) => {
    const used = names.filter((name) => identifiers.has(name));
    return used.length > 0 ? [`import { ${used.join(', ')} } from '${source}';`] : [];
  });
  return [`import type * as Types from '@/api/generated/types';`, ...imports, code].join('\n');
}

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const nameOf = (operation: OperationDefinitionNode) => capitalised(operation.name?.value ?? '');

/** Ends the names of the fragments' definitions, which only the documents need. */
const PART = 'Part';

/** Marks a call as free of side effects, so that the bundler drops the exports that nobody imports. */
const PURE = '/* @__PURE__ */';

type Value = [name: string, expression: string];

function fragmentDocument(fragment: FragmentDefinitionNode, fragments: FragmentDefinitionNode[]): Value {
  const name = fragment.name.value;
  const parts = [name, ...fragmentsUsedBy(fragment, fragments)].map((part) => part + PART);
  const type = `Types.${capitalised(name)}Fragment`;
  return [`${name}FragmentDoc`, `${PURE} lazyDocument<${type}, Record<string, never>>([${parts.join(', ')}])`];
}

function operationValues(operation: OperationDefinitionNode, fragments: FragmentDefinitionNode[]): Value[] {
  const name = nameOf(operation);
  const type = `Types.${name}${capitalised(operation.operation)}`;
  const parts = [definition(operation), ...fragmentsUsedBy(operation, fragments).map((part) => part + PART)];
  const document = `${PURE} lazyDocument<${type}, ${type}Variables>([${parts.join(', ')}])`;
  const hooks: Value[] =
    operation.operation === 'mutation'
      ? [[`use${name}Mutation`, `${PURE} createMutationHook(${name}Document)`]]
      : [
          [`use${name}Query`, `${PURE} createQueryHook(${name}Document)`],
          [`use${name}LazyQuery`, `${PURE} createLazyQueryHook(${name}Document)`],
        ];
  return [[`${name}Document`, document], ...hooks];
}

function suspenseValues(operation: OperationDefinitionNode): Value[] {
  const name = nameOf(operation);
  if (operation.operation === 'mutation') return [];
  return [[`use${name}SuspenseQuery`, `${PURE} createSuspenseQueryHook(${name}Document)`]];
}

const definition = (node: OperationDefinitionNode | FragmentDefinitionNode) =>
  `${PURE} lazyDefinition(${JSON.stringify(stripIgnoredCharacters(print(node)))})`;

/** The names of all fragments that a definition needs, dependencies first. */
function fragmentsUsedBy(
  node: OperationDefinitionNode | FragmentDefinitionNode,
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
