const { readFileSync } = require('node:fs');
const { dirname, join, posix, resolve } = require('node:path');

const root = resolve(__dirname, '../..');
const ownIndexes = new Map([
  ['@/modules/common', join(root, 'src/modules/common/index.ts')],
  ['@/api/generated/operations', join(root, 'src/api/generated/operations.ts')],
]);
const indexes = new Map([
  ...ownIndexes,
  ['graphql', join(root, 'node_modules/graphql/index.mjs')],
  ['rxjs', join(root, 'node_modules/rxjs/dist/esm/index.js')],
]);

/**
 * A Babel plugin that rewrites imports from a large index into imports from the single files. Tree shaking doesn't
 * replace it: that drops what nobody uses, but an index would still pull what any screen uses into the start bundle.
 */
function directImports({ types }) {
  function split(path) {
    const { source, specifiers } = path.node;
    const index = source && indexes.get(source.value);
    if (!index) return;
    const files = filesByName(index);
    const fileOf = (specifier) => files.get((specifier.imported ?? specifier.local)?.name);
    const sourceOf = (file) => (file.startsWith('@/') ? file : `${source.value}/${file}`);
    if (specifiers.length === 0 || !specifiers.every(fileOf)) return;
    path.replaceWithMultiple(
      specifiers.map((specifier) => ({
        ...types.cloneNode(path.node),
        specifiers: [specifier],
        source: types.stringLiteral(sourceOf(fileOf(specifier))),
      })),
    );
  }
  return { name: 'direct-imports', visitor: { ImportDeclaration: split, ExportNamedDeclaration: split } };
}

const known = new Map();

function filesByName(index) {
  if (!known.has(index)) known.set(index, new Map(namesIn(index)));
  return known.get(index);
}

/** Pairs each exported name with its file, relative to the index. Follows nested indexes. */
function namesIn(index) {
  const code = readFileSync(index, 'utf8').replaceAll(/\/\*[\s\S]*?\*\/|\/\/.*/g, '');
  return [...code.matchAll(/export \{([^}]*)\} from '([^']+)'/g)].flatMap(([, names, file]) => {
    const inner = file.endsWith('/index.mjs') ? filesByName(join(dirname(index), file)) : undefined;
    return names
      .split(',')
      .map((name) => name.trim())
      .filter((name) => /^\w+$/.test(name))
      .map((name) => [name, inner?.has(name) ? posix.join(file, '..', inner.get(name)) : posix.normalize(file)]);
  });
}

module.exports = { directImports, ownIndexes };
