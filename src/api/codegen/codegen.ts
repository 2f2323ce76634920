import { generate, type CodegenConfig } from '@graphql-codegen/cli';
import { readdirSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { preset as callFunctions } from './callFunctions.ts';

const generated = 'src/api/generated';
const operations = 'src/api/operations/**/*.graphql';
const uploads = 'src/api/uploads/*.graphql';

const config: CodegenConfig = {
  schema: ['src/api/schema.graphql', 'src/api/clientDirectives.graphql'],
  silent: true,
  config: {
    // The order of an enumeration's values is part of the contract.
    sort: false,
    namingConvention: { typeNames: 'change-case-all#upperCaseFirst', enumValues: 'change-case-all#pascalCase' },
    scalars: { JSON: 'unknown', DateTime: 'string', Void: 'undefined', ID: 'string' },
  },
  generates: {
    [`${generated}/enumerations.ts`]: { plugins: ['typescript'], config: { onlyEnums: true, enumsAsConst: true } },
    [`${generated}/types.ts`]: {
      documents: [operations, uploads],
      plugins: ['typescript-operations'],
      config: {
        enumValues: './enumerations',
        inlineFragmentTypes: 'combine',
        nonOptionalTypename: true,
        skipTypeNameForRoot: true,
        enumType: 'const',
        arrayInputCoercion: false,
        useTypeImports: true,
      },
    },
    [`${generated}/`]: { documents: operations, preset: callFunctions },
    [`${generated}/possibleTypes.ts`]: { plugins: ['./src/api/codegen/possibleTypes.ts'] },
    [`${generated}/uploads.ts`]: { documents: uploads, plugins: ['./src/api/codegen/documentTexts.ts'] },
  },
};

// Run through the API, because the codegen CLI either logs every step or, when silenced, hides its errors.
try {
  const files = await generate(config);
  if (Array.isArray(files)) removeOthers(files);
} catch (failure) {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exitCode = 1;
}

/** Removes what belongs to operations that are gone, such as those of another branch. */
function removeOthers(files: { filename: string }[]): void {
  const current = new Set(files.map(({ filename }) => resolve(filename)));
  for (const entry of readdirSync(generated, { recursive: true, withFileTypes: true })) {
    const file = resolve(join(entry.parentPath, entry.name));
    if (entry.isFile() && !current.has(file)) rmSync(file);
  }
}
