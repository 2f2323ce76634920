/*
 * Checks that the content type decides the extension, that "JPG" in capitals is replaced, and that
 * an unlisted type gives undefined.
 */
import { checkAndPrepareFile } from './fileRules';

test.each([
  ['image', 'image/jpeg', 'image.jpeg'],
  ['photo.JPG', 'image/jpeg', 'photo.jpeg'],
  ['a.b.png', 'image/png', 'a.b.png'],
  ['scan.png', 'application/pdf', 'scan.pdf'],
  ['logo.svg', 'image/svg+xml', undefined],
])('%s of type %s is sent as %s', (name, type, sentAs) => {
  expect(checkAndPrepareFile({ name, type, uri: 'file:///var/x' })).toEqual(
    sentAs && { name: sentAs, type, uri: '/var/x' }, // tests run as iOS
  );
});
