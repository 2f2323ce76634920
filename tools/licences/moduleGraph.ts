import { readFileSync } from 'node:fs';
import { basename, dirname, join, resolve } from 'node:path';
import { filesIn, findPackage, manifestOf, type Exports } from './packages.ts';

// A browser's files and Node's are left out: only the apps for phones are published.
const systems = ['.ios', '.android'];
const extensions = ['.ts', '.tsx', '.js', '.jsx', '.mjs', '.cjs'];
const conditions = ['react-native', 'import', 'default'];

/** Behind `__DEV__`, so they are missing from a published app. */
const developmentTools =
  /^(?:@expo\/(?:log-box-utils|metro)|anser|ansi-regex|pretty-format|react-devtools-core|react-refresh)$/;

/** The paths of imports and requires, without type imports, which a bundle doesn't contain. */
const imports =
  /\b(?:import|export)\s+(?!type\b|typeof\b)(?:[\w*{$][^'"`;()]*?\bfrom\s*)?['"]([^'"\n]+)['"]|\b(?:require|import)\(\s*['"]([^'"\n]+)['"]\s*\)/g;

/**
 * The folders of all packages that a file imports, directly or through other files. Tree shaking removes a few of them:
 * a licence too many does no harm.
 */
export function packagesImportedBy(entry: string, root: string): Set<string> {
  const packages = new Set<string>();
  const files = new Set([entry]);
  const { devDependencies = {} } = manifestOf(root);
  const isTool = (name: string) => developmentTools.test(name) || name in devDependencies;

  function filesOf(path: string, importer: string): string[] {
    if (path.startsWith('@/')) return filesAt(join(root, 'src', path.slice(2)));
    if (path.startsWith('.')) return filesAt(resolve(dirname(importer), path));
    const [, name = '', subpath = ''] = /^((?:@[^/]+\/)?[^/]+)(.*)$/.exec(path) ?? [];
    const folder = isTool(name) ? undefined : findPackage(name, dirname(importer));
    if (!folder) return [];
    packages.add(folder);
    return entriesOf(folder, subpath);
  }

  // The iterator also visits what is added on the way.
  for (const file of files) {
    for (const [, fromPath, calledPath] of readFileSync(file, 'utf8').matchAll(imports)) {
      for (const imported of filesOf(fromPath ?? calledPath ?? '', file)) files.add(imported);
    }
  }
  return packages;
}

/** The files that Metro would choose for this path, on either system. */
function filesAt(path: string): string[] {
  const name = basename(path);
  const folder = filesIn(dirname(path));
  if (folder.has(name)) return extensions.some((extension) => name.endsWith(extension)) ? [path] : [];
  const bases = [path, path.replace(/\.[cm]?js$/, ''), join(path, 'index')];
  return systems.flatMap((system) => {
    const endings = extensions.flatMap((extension) => [system, '.native', ''].map((platform) => platform + extension));
    const candidates = bases.flatMap((base) => endings.map((ending) => base + ending));
    return candidates.find((file) => filesIn(dirname(file)).has(basename(file))) ?? [];
  });
}

function entriesOf(folder: string, subpath: string): string[] {
  const { exports, 'react-native': native, module, main = 'index' } = manifestOf(folder);
  const target = exports && exportedPath(exports, `.${subpath}`);
  if (target) return filesAt(join(folder, target));
  return filesAt(join(folder, subpath || (typeof native === 'string' ? native : (module ?? main))));
}

/** The path that a package's "exports" field names for a subpath such as "./icons/x". */
function exportedPath(exports: Exports, subpath: string): string | undefined {
  const table =
    typeof exports === 'object' && Object.keys(exports).some((key) => key.startsWith('.')) ? exports : { '.': exports };
  for (const [pattern, target] of Object.entries(table)) {
    const [start = '', end] = pattern.split('*');
    if (end === undefined ? pattern !== subpath : !subpath.startsWith(start) || !subpath.endsWith(end)) continue;
    const rest = subpath.slice(start.length, end ? -end.length : undefined);
    return firstMatch(target)?.replaceAll('*', rest);
  }
  return undefined;
}

function firstMatch(target: Exports): string | undefined {
  if (typeof target === 'string') return target;
  const options = Array.isArray(target)
    ? target
    : Object.entries(target).flatMap(([condition, value]) => (conditions.includes(condition) ? [value] : []));
  return options.map(firstMatch).find((path) => path !== undefined);
}
