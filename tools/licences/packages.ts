import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

export type Exports = string | Exports[] | { [key: string]: Exports };

/** The fields of a package.json that matter here. */
export type Manifest = {
  name: string;
  main?: string;
  module?: string;
  'react-native'?: unknown;
  exports?: Exports;
  dependencies?: Record<string, string>;
  devDependencies?: Record<string, string>;
  license?: Licence;
  licenses?: Licence | Licence[];
  repository?: string | { url?: string };
  homepage?: string;
};
/** Older packages name theirs as an object. */
export type Licence = string | { type?: string; url?: string };

/** A function that remembers its results: the same folders are asked for thousands of times. */
function remembered<Result>(compute: (path: string) => Result): (path: string) => Result {
  const results = new Map<string, Result>();
  return (path) => {
    const known = results.get(path);
    if (known !== undefined) return known;
    const result = compute(path);
    results.set(path, result);
    return result;
  };
}

export const manifestOf = remembered((folder): Manifest =>
  JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')),
);

/** The names of the files in a folder, without its subfolders. */
export const filesIn = remembered((folder): ReadonlySet<string> => {
  if (!existsSync(folder)) return new Set();
  const entries = readdirSync(folder, { withFileTypes: true });
  return new Set(entries.filter((entry) => !entry.isDirectory()).map(({ name }) => name));
});

/** The folder of a package, as seen from a folder that uses it. */
export function findPackage(name: string, from: string): string | undefined {
  for (let folder = from; ; folder = dirname(folder)) {
    const found = join(folder, 'node_modules', name);
    if (basename(folder) !== 'node_modules' && filesIn(found).has('package.json')) return found;
    if (folder === dirname(folder)) return undefined;
  }
}

export const hasNativeCode = (folder: string): boolean =>
  [...filesIn(folder)].some((name) => name.endsWith('.podspec') || name === 'expo-module.config.json') ||
  filesIn(join(folder, 'android')).has('build.gradle');
