/*
 * Pins how a manifest's licence fields become one label: a plain name, the older object and array
 * forms, a web address, or `UNKNOWN` for an empty or missing field.
 */
import { licenceKind } from './licence';

test.each([
  [{ license: 'MIT' }, 'MIT'],
  [{ license: { type: 'ISC', url: 'https://isc.example' } }, 'ISC'],
  [{ licenses: [{ type: 'MIT' }, { type: 'Apache-2.0' }] }, '(MIT OR Apache-2.0)'],
  [{ licenses: [{ url: 'https://own.example/licence' }] }, 'Custom: https://own.example/licence'],
  [{ license: 'SEE LICENSE IN LICENSE.md', homepage: 'https://own.example#readme' }, 'Custom: https://own.example'],
  [{ license: '' }, 'UNKNOWN'],
  [{}, 'UNKNOWN'],
])('the licence of %j is %s', (manifest, kind) => expect(licenceKind(manifest)).toBe(kind));
