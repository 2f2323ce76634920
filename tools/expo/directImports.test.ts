import { transformSync } from '@babel/core';
import * as kit from '@/modules/common';

/** The modules that a file imports once the production build has compiled it. */
function importsOf(code: string): string[] {
  const caller = { name: 'metro', bundler: 'metro', platform: 'web', supportsStaticESM: true };
  const compiled = transformSync(code, { filename: 'src/Example.ts', envName: 'production', caller })?.code ?? '';
  return [...compiled.matchAll(/from\s*['"]([^'"]+)['"]/g)].map(([, source = '']) => source);
}

test.each([
  [
    'the kit',
    "import { lazyScreen, type ScreenProps } from '@/modules/common'; lazyScreen();",
    '@/modules/common/screens/lazyScreen',
  ],
  [
    'the operations',
    "import { GetLinksDocument } from '@/api/generated/operations'; GetLinksDocument.kind;",
    '@/api/generated/operations/links/list',
  ],
  ['graphql', "export { print } from 'graphql';", 'graphql/language/printer.mjs'],
  ['rxjs', "import { timeout as limit } from 'rxjs'; limit();", 'rxjs/internal/operators/timeout'],
])('a name from the index of %s is imported from its own file', (_, code, file) => {
  expect(importsOf(code)).toEqual([file]);
});

// One name that the plugin can't place, such as one behind `export *`, puts the whole kit into the start bundle.
test('no export of the kit needs its index', () => {
  const needsIndex = (name: string) =>
    importsOf(`export { ${name} } from '@/modules/common';`).includes('@/modules/common');
  expect(Object.keys(kit).filter(needsIndex)).toEqual([]);
});
