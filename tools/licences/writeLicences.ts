// Part of `npm run codegen`: lists the packages that the published apps contain, with their licences.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { licenceKind, licenceText } from './licence.ts';
import { packagesImportedBy } from './moduleGraph.ts';
import { findPackage, hasNativeCode, manifestOf } from './packages.ts';

const root = join(import.meta.dirname, '../..');

/** A font within a package that has another licence. */
const brandIcons = {
  name: 'Font Awesome 6 Brands',
  licenses: 'OFL-1.1',
  licenseText: readFileSync(join(import.meta.dirname, 'font-awesome-6-brands.txt'), 'utf8').trim(),
};

/** Nothing imports these: the bundler adds them. */
const runtimes = ['@babel/runtime', '@react-native/js-polyfills', 'flow-enums-runtime', 'metro-runtime'];

const bundled = [
  ...packagesImportedBy(join(root, 'index.ts'), root),
  ...runtimes.flatMap((name) => findPackage(name, root) ?? []),
];
const folders = [...withNativeDependencies(bundled)].sort();
const entries = folders.map((folder) => ({
  name: manifestOf(folder).name,
  licenses: licenceKind(manifestOf(folder)),
  licenseText: licenceText(folder, folders),
}));
// Two versions of a package are one entry.
const byName = new Map([...entries, brandIcons].map((entry) => [entry.name, entry]));
const list = [...byName.keys()].sort().map((name) => byName.get(name));
writeFileSync(join(root, 'src/modules/settings/licences/licences.json'), `${JSON.stringify(list, null, 2)}\n`);

/** The native build links every native package, whether or not anything imports it. */
function withNativeDependencies(packages: readonly string[]): Set<string> {
  const shipped = new Set([root, ...packages]);
  // The iterator also visits what is added on the way.
  for (const folder of shipped) {
    for (const name of Object.keys(manifestOf(folder).dependencies ?? {})) {
      const dependency = findPackage(name, folder);
      if (dependency && hasNativeCode(dependency)) shipped.add(dependency);
    }
  }
  shipped.delete(root);
  return shipped;
}
