/*
 * Visits parsed operations with the check as the graphql visitor's handler, and expects each
 * invalid endpoint choice to throw an error that names the operation.
 */
import { parse, visit } from 'graphql';
import { assertEndpoint } from './assertEndpoint.ts';

test.each([
  'query Test { field }',
  'query Test @endpoint(name: "Gateway") { field }',
  'query Test($name: String!) @endpoint(name: $name) { field }',
  'query Test @endpoint(name: "main") { field @rest(path: "/") }',
])('code generation fails for %s', (operation) => {
  expect(() => visit(parse(operation), { OperationDefinition: assertEndpoint })).toThrow('Test needs either @endpoint');
});
