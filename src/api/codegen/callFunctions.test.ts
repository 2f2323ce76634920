/*
 * Expects generating code for one operation against a one-field schema to fail with an error that
 * names the operation.
 */
import { buildSchema, parse } from 'graphql';
import { plugin } from './callFunctions.ts';

const generate = (operation: string) =>
  plugin(buildSchema('type Query { field: Int }'), [{ document: parse(operation) }], {});

test.each([
  'query Test { field }',
  'query Test @endpoint(name: "Mesh") { field }',
  'query Test($name: String!) @endpoint(name: $name) { field }',
  'query Test @endpoint(name: "main") { field @rest(path: "/") }',
])('code generation fails for %s', (operation) => {
  // A string matches any part of the message, so the endpoints listed after it may change.
  expect(() => generate(operation)).toThrow('Test needs either @endpoint');
});
