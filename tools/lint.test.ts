import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

const UPWARDS = 'boundaries(dependencies)';
const CYCLE = 'import(no-cycle)';
const PATHS = 'imports(paths)';
const RESTRICTED = 'eslint(no-restricted-imports)';

/** A miniature project: each file with its one import, and the rule that refuses it. */
const project: [file: string, imports: string, refusedBy?: string][] = [
  ['src/platform/sdk.ts', 'expo-crypto'],
  ['src/core/low.ts', '@/platform/sdk'],
  ['src/services/middle.ts', '@/core/low'],
  ['src/modules/common/Button.ts', '@/core/low'],
  ['src/modules/common/index.ts', './Button'],
  ['src/modules/links/shared/store.ts', '@/services/middle'],
  ['src/modules/links/Screen.ts', './shared/store'],
  ['src/modules/shop/Screen.ts', '@/modules/links/shared/store'],
  ['src/modules/shop/Row.ts', '@/modules/common'],
  ['src/navigation/Navigator.ts', '@/modules/shop/Screen'],
  ['service/area.ts', 'graphql'],

  ['src/platform/up.ts', '@/core/low', UPWARDS],
  ['src/core/up.ts', '@/services/middle', UPWARDS],
  ['src/modules/common/feature.ts', '@/modules/links/shared/store', UPWARDS],
  ['src/modules/shop/neighbour.ts', '@/modules/links/Screen', UPWARDS],
  ['src/modules/shop/navigator.ts', '@/navigation/Navigator', UPWARDS],
  ['src/annex/unruled.ts', 'graphql', 'boundaries(no-unknown-files)'],
  ['src/core/hen.ts', './egg', CYCLE],
  ['src/core/egg.ts', './hen', CYCLE],
  ['src/modules/links/shared/hen.ts', '@/modules/shop/shared/egg', CYCLE],
  ['src/modules/shop/shared/egg.ts', '@/modules/links/shared/hen', CYCLE],
  ['src/services/climbs.ts', '../core/low', PATHS],
  ['src/modules/links/aliased.ts', '@/modules/links/Screen', PATHS],
  ['src/modules/shop/aroundIndex.ts', '@/modules/common/Button', PATHS],
  ['src/modules/common/ownIndex.ts', './index', PATHS],
  ['src/core/expo.ts', 'expo-crypto', RESTRICTED],
  ['src/core/withinExpo.ts', 'expo-file-system/legacy', RESTRICTED],
  ['src/core/vendor.ts', '@datadog/mobile-react-native', RESTRICTED],
  ['src/core/withinVendor.ts', '@braze/react-native-sdk/src/braze', RESTRICTED],
  ['src/core/testHelper.ts', '@test/service', RESTRICTED],
  ['src/platform/localService.ts', '../../service/area', RESTRICTED],
  ['service/app.ts', '../src/core/low', RESTRICTED],
  ['service/aliasedApp.ts', '@/core/low', RESTRICTED],
];

test('imports go down the layers, never in a cycle, and reach vendor SDKs from src/platform only', () => {
  const folder = mkdtempSync(join(tmpdir(), 'corvessa-lint-'));
  for (const path of ['.oxlintrc.json', 'tsconfig.json', 'tools/lint'])
    cpSync(path, join(folder, path), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'dir');
  for (const [file, imports] of project) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), `import * as all from '${imports}';\nexport const use = () => all;\n`);
  }
  const lint = ['node_modules/oxlint/bin/oxlint', '--format', 'json', 'src', 'service'];
  const { stdout } = spawnSync(process.execPath, lint, { cwd: folder, encoding: 'utf8' });
  rmSync(folder, { recursive: true });

  const { diagnostics }: { diagnostics: { filename: string; code: string }[] } = JSON.parse(stdout);
  expect(diagnostics.map(({ filename, code }) => `${filename}: ${code}`).sort()).toEqual(
    project.flatMap(([file, , rule]) => (rule ? `${file}: ${rule}` : [])).sort(),
  );
}, 60_000);
