import { generate, type CodegenConfig } from '@graphql-codegen/cli';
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
await generate(config).catch((failure: Error) => {
  console.error(failure.message);
  process.exitCode = 1;
});
