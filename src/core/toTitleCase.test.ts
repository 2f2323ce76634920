/*
 * Pins the edge cases: inner capitals are lowered, and hyphens, brackets and repeated spaces
 * survive.
 */
import { toTitleCase } from './toTitleCase';

test.each([
  ['SENSITIVE_CONTENT', 'Sensitive Content'],
  ['sensitiveContent', 'Sensitivecontent'],
  ["(go-FUND)  me's", "(Go-fund)  Me's"],
  ['', ''],
])('"%s" becomes "%s"', (text, expected) => expect(toTitleCase(text)).toBe(expected));
