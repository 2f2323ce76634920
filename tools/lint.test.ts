/*
 * Tests the project's oxlint configuration by running the linter on small temporary projects. Each
 * case gives a path, its code and the rule that must refuse it, if any. `lint` returns the
 * reported problems as sorted lines, and `refusals` builds the same kind of list from the cases,
 * so one comparison catches both missing and unexpected reports. The cases of one call are linted
 * together, and some import others from the same list.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

/**
 * Without `refusedBy`, the file must pass with no diagnostic at all. With it, that rule must be
 * reported once for the file, and no other.
 */
type Case = [file: string, code: string, refusedBy?: string];

/**
 * These constants are compared as text with the codes in oxlint's JSON output, so they need its
 * exact spelling: the plugin, then the rule in brackets.
 */
const UPWARDS = 'boundaries(dependencies)';
const CYCLE = 'import(no-cycle)';
const PATHS = 'imports(paths)';
const PLATFORM = 'imports(no-platform)';
const RESTRICTED = 'eslint(no-restricted-imports)';

/** A miniature project: each file with its one import, and the rule that refuses it. */
const importCases: [file: string, imports: string, refusedBy?: string][] = [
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
  ['src/platform/keys.web.ts', 'graphql'],
  ['src/platform/page.web.ts', './keys.web'],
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
  ['src/platform/browserCode.ts', './keys.web', PATHS],
  ['src/modules/shop/expo.ts', 'expo-crypto', RESTRICTED],
  ['src/core/expo.ts', 'expo-crypto', RESTRICTED],
  ['src/core/withinExpo.ts', 'expo-file-system/legacy', RESTRICTED],
  ['src/core/vendor.ts', '@datadog/mobile-react-native', RESTRICTED],
  ['src/core/withinVendor.ts', '@braze/react-native-sdk/src/braze', RESTRICTED],
  ['src/core/testHelper.ts', '@test/service', RESTRICTED],
  ['src/platform/localService.ts', '../../service/area', RESTRICTED],
  ['service/app.ts', '../src/core/low', RESTRICTED],
  ['service/aliasedApp.ts', '@/core/low', RESTRICTED],
];

const WORKLETS = 'phone(worklets)';
const LENGTHS = 'phone(lengths)';
const PARTS = 'phone(format-to-parts)';
const GLOBALS = 'eslint(no-restricted-globals)';
const PROPERTIES = 'eslint(no-restricted-properties)';

/**
 * The same function without and with the `worklet` directive. `animated` calls it inside
 * `useDerivedValue`, whose callback runs on the UI thread, so only the second one may pass there.
 */
const plain = 'const half = (x) => x / 2;';
const worklet = "const half = (x) => { 'worklet'; return x / 2; };";
const animated = 'export const useHalf = (x) => useDerivedValue(() => half(x.get()));';
/**
 * Wraps a piece of gesture configuration in a hook. `drop` comes in as a parameter, so nothing
 * marks it as a worklet.
 */
const pan = (config: string) => `export const usePan = (drop) => usePanGesture({ ${config} });`;

/**
 * The first group must pass although it comes close to what is refused: `title: '100vw'` is no
 * length, and a `.web.ts` file may use `100vw` and `window`. `./dragWorklets` and `./numbers` are
 * not among the cases, so the rule has to judge these two imports without finding a file.
 */
const phoneCases: Case[] = [
  ['src/core/worklet.ts', worklet + animated],
  ['src/core/sharedWorklet.ts', `import { half } from './dragWorklets'; ${animated}`],
  ['src/core/scheduled.ts', pan('onFinalize: () => scheduleOnRN(drop)')],
  ['src/core/gestureOnJS.ts', pan('runOnJS: true, onFinalize: () => drop()')],
  ['src/core/percent.ts', "export const style = { width: '100%', title: '100vw' };"],
  ['src/core/dateParts.ts', 'export const parts = (format: Intl.DateTimeFormat) => format.formatToParts(0);'],
  [
    'src/core/newDateParts.ts',
    'const format = new Intl.DateTimeFormat(); export const parts = format.formatToParts(0);',
  ],
  ['src/platform/page.web.ts', "export const style = { width: '100vw', height: window.innerHeight };"],

  ['src/core/modal.ts', "import { Modal } from 'react-native'; export const Popup = Modal;", RESTRICTED],
  [
    'src/core/touchable.ts',
    "import { TouchableOpacity } from 'react-native'; export const Row = TouchableOpacity;",
    RESTRICTED,
  ],
  ['src/core/plainFunction.ts', plain + animated, WORKLETS],
  ['src/core/importedFunction.ts', `import { half } from './numbers'; ${animated}`, WORKLETS],
  ['src/core/gestureCallback.ts', pan('onFinalize: () => drop()'), WORKLETS],
  ['src/core/directive.ts', `${plain} export function quarter(x) { 'worklet'; return half(x) / 2; }`, WORKLETS],
  ['src/core/viewport.ts', "export const style = (isWide) => ({ maxWidth: isWide ? '100vw' : 320 });", LENGTHS],
  ['src/core/calc.ts', 'export const style = (gap) => ({ height: `calc(100% - ${gap}px)` });', LENGTHS],
  ['src/core/numberParts.ts', 'export const parts = new Intl.NumberFormat().formatToParts(1);', PARTS],
  ['src/core/unknownParts.ts', 'export const parts = (format) => format.formatToParts(1);', PARTS],
  ['src/core/plurals.ts', 'export const plurals = new Intl.PluralRules();', PROPERTIES],
  // An override replaces a rule's earlier options, so each folder that has one gets a case.
  ...['core', 'platform', 'modules/shop'].flatMap((folder): Case[] => [
    [`src/${folder}/sorted.ts`, 'export const sorted = [2, 1].toSorted();', PROPERTIES],
    [`src/${folder}/origin.ts`, 'export const origin = window.location.origin;', GLOBALS],
  ]),
];

/** Lints the files as a project of their own, with our configuration. */
function lint(cases: Case[]): string[] {
  // Each call gets a new folder, so the files of one test can't affect another.
  const folder = mkdtempSync(join(tmpdir(), 'corvessa-lint-'));
  // These paths are relative to the working directory, so the tests have to run from the project's
  // root.
  for (const path of ['.oxlintrc.json', 'tsconfig.json', 'tools/lint'])
    cpSync(path, join(folder, path), { recursive: true });
  // The link lets the linter and packages such as `graphql` resolve from the temporary folder
  // without copying them.
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'dir');
  for (const [file, code] of cases) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), code);
  }
  // Naming the files keeps the copied `tools/lint` out of the results. The paths are relative, as
  // in the cases, so that the reported names can match them.
  const command = ['node_modules/oxlint/bin/oxlint', '--format', 'json', ...cases.map(([file]) => file)];
  // `spawnSync` doesn't throw when the linter exits with an error status, which is expected here:
  // the findings are read from its output.
  const { stdout } = spawnSync(process.execPath, command, { cwd: folder, encoding: 'utf8' });
  // The folder goes before the output is parsed, so unreadable output leaves nothing behind.
  // Removal deletes the link to `node_modules`, not the packages behind it.
  rmSync(folder, { recursive: true });

  const { diagnostics }: { diagnostics: { filename: string; code: string }[] } = JSON.parse(stdout);
  // Gives lines such as `src/core/up.ts: boundaries(dependencies)`. Sorting makes the order of the
  // linter's reports irrelevant.
  return diagnostics.map(({ filename, code }) => `${filename}: ${code}`).sort();
}

/**
 * Cases without a rule add nothing. The lines need the same format and sorting as those from
 * `lint`.
 */
const refusals = (cases: Case[]) => cases.flatMap(([file, , rule]) => (rule ? `${file}: ${rule}` : [])).sort();

test('imports go down the layers, never in a cycle, and reach vendor SDKs from src/platform only', () => {
  // A namespace import is valid whatever the target exports, and `use` keeps it from being an
  // unused import. Every file made here exports `use`, so the cases can import each other.
  const cases = importCases.map(([file, source, rule]): Case => [
    file,
    `import * as all from '${source}';\nexport const use = () => all;\n`,
    rule,
  ]);
  expect(lint(cases)).toEqual(refusals(cases));
}, 60_000);

test('a cycle of type-only imports is refused too', () => {
  // Each file is expected to be reported, not just the one that closes the cycle.
  const cases: Case[] = [
    ['service/hen.ts', "import type { Egg } from './egg.ts'; export type Hen = { egg: Egg };", CYCLE],
    ['service/egg.ts', "import type { Hen } from './hen.ts'; export type Egg = { hen: Hen };", CYCLE],
  ];
  expect(lint(cases)).toEqual(refusals(cases));
}, 60_000);

test('code that would only fail on a phone is refused', () => {
  expect(lint(phoneCases)).toEqual(refusals(phoneCases));
}, 60_000);

test('roles and accessible names have one spelling', () => {
  const NAMES = 'accessibility(names)';
  // The first three must pass: the ARIA spelling, the role `adjustable`, and a label cleared with
  // `null`. The last three show that the rule looks at JSX attributes, object keys and type
  // members alike.
  const cases: Case[] = [
    ['src/core/aria.tsx', 'export const save = (View) => <View role="button" aria-label="Save" />;'],
    ['src/core/slider.tsx', "export const props = { accessibilityRole: 'adjustable' };"],
    ['src/core/cleared.tsx', 'export const sheet = (Sheet) => <Sheet accessibilityLabel={null} />;'],
    ['src/core/role.tsx', 'export const save = (View) => <View accessibilityRole="button" />;', NAMES],
    ['src/core/label.tsx', "export const props = { accessibilityLabel: 'Save' };", NAMES],
    ['src/core/props.ts', 'export type Props = { accessibilityLabel?: string };', NAMES],
  ];
  expect(lint(cases)).toEqual(refusals(cases));
}, 60_000);

test('routes take types, and nothing else, from what features share', () => {
  // `Product.ts` exports both a type and a value, and is a case itself so that the imports have a
  // file to find. The two route files then differ in what they take from it: `import type` passes,
  // and importing `products` is refused.
  const cases: Case[] = [
    ['src/modules/shop/shared/Product.ts', 'export type Product = { id: string }; export const products = [];'],
    [
      'src/navigation/routes/types.ts',
      "import type { Product } from '@/modules/shop/shared/Product'; export type Params = { product: Product };",
    ],
    [
      'src/navigation/routes/values.ts',
      "import { products } from '@/modules/shop/shared/Product'; export const all = () => products;",
      UPWARDS,
    ],
  ];
  expect(lint(cases)).toEqual(refusals(cases));
}, 60_000);

test('the kit may check the platform, and features may not', () => {
  // The same code is used in the kit and in a feature, so only the folder decides whether it
  // passes.
  const check = "import { platform } from '@/platform/device'; export const isIos = platform === 'ios';";
  // `Version.ts` shows that a feature may still import `app` from the device module: the check for
  // the platform is refused, not the module. `os.ts` makes sure that renaming `Platform` to `P`
  // doesn't hide such a check.
  const cases: Case[] = [
    ['src/platform/device.ts', "export const platform = 'ios'; export const app = {};"],
    ['src/modules/common/Icon.ts', check],
    ['src/modules/shop/Version.ts', "import { app } from '@/platform/device'; export const { version } = app;"],
    ['src/modules/shop/Row.ts', check, PLATFORM],
    [
      'src/modules/shop/shared/os.ts',
      "import { Platform as P } from 'react-native'; export const os = P.OS;",
      PLATFORM,
    ],
  ];
  expect(lint(cases)).toEqual(refusals(cases));
}, 60_000);
