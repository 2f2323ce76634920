import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

const UPWARDS = 'boundaries(dependencies)';
const RESTRICTED = 'eslint(no-restricted-imports)';

/** A small house: each file with the one thing that it imports, and the rule that refuses it. */
const house: [file: string, imports: string, refusedBy?: string][] = [
  ['src/platform/kit.ts', 'expo-crypto'],
  ['src/core/low.ts', '../platform/kit'],
  ['src/services/middle.ts', '../core/low'],
  ['src/modules/links/shared/store.ts', '../../../services/middle'],
  ['src/modules/links/Screen.ts', './shared/store'],
  ['src/modules/shop/Screen.ts', '../links/shared/store'],
  ['src/navigation/Navigator.ts', '../modules/shop/Screen'],
  ['service/area.ts', 'graphql'],

  ['src/platform/up.ts', '../core/low', UPWARDS],
  ['src/core/up.ts', '../services/middle', UPWARDS],
  ['src/modules/common/feature.ts', '../links/shared/store', UPWARDS],
  ['src/modules/shop/neighbour.ts', '../links/Screen', UPWARDS],
  ['src/modules/shop/navigator.ts', '../../navigation/Navigator', UPWARDS],
  ['src/annex/unruled.ts', 'graphql', 'boundaries(no-unknown-files)'],
  ['src/core/hen.ts', './egg', 'import(no-cycle)'],
  ['src/core/egg.ts', './hen', 'import(no-cycle)'],
  ['src/core/expo.ts', 'expo-crypto', RESTRICTED],
  ['src/core/withinExpo.ts', 'expo-file-system/legacy', RESTRICTED],
  ['src/core/vendor.ts', '@datadog/mobile-react-native', RESTRICTED],
  ['src/core/withinVendor.ts', '@braze/react-native-sdk/src/braze', RESTRICTED],
  ['src/platform/localService.ts', '../../service/area', RESTRICTED],
  ['service/app.ts', '../src/core/low', RESTRICTED],
];

test('lint keeps the house: imports go down, never in a circle, and to vendors from the platform files only', () => {
  const folder = mkdtempSync(join(tmpdir(), 'corvessa-lint-'));
  copyFileSync('.oxlintrc.json', join(folder, '.oxlintrc.json'));
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'dir');
  for (const [file, imports] of house) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), `import * as all from '${imports}';\nexport const use = () => all;\n`);
  }
  const lint = ['node_modules/oxlint/bin/oxlint', '--format', 'json', 'src', 'service'];
  const { stdout } = spawnSync(process.execPath, lint, { cwd: folder, encoding: 'utf8' });
  rmSync(folder, { recursive: true });

  const { diagnostics }: { diagnostics: { filename: string; code: string }[] } = JSON.parse(stdout);
  expect(diagnostics.map(({ filename, code }) => `${filename}: ${code}`).sort()).toEqual(
    house.flatMap(([file, , rule]) => (rule ? `${file}: ${rule}` : [])).sort(),
  );
}, 60_000);
