/*
 * Works out a package's licence label and text from its `package.json` and the files in its
 * folder. `licenceText` tries the package's own files, then those of packages from the same
 * repository, and last borrows the text of a shipped package with the same label.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesIn, manifestOf, type Licence, type Manifest } from './packages.ts';

const isLicence = (fileName: string) => /^(?:licen[cs]e|copying|notice|unlicense)/i.test(fileName);

/** An SPDX identifier, several as "(MIT OR ISC)", or where to read the licence. */
export function licenceKind({ license, licenses, homepage }: Omit<Manifest, 'name'>): string {
  // An empty name turns into `[]`, which `flatMap` drops, so `{ license: '' }` ends as `UNKNOWN`.
  const named = [license ?? licenses ?? []].flat().flatMap((licence) => nameOf(licence) || []);
  const kind = named.length > 1 ? `(${named.join(' OR ')})` : (named[0] ?? 'UNKNOWN');
  // A label such as "SEE LICENSE IN LICENSE.md" gives way to the homepage, or stays if there is
  // none. A label that is a web address is used itself.
  const address = /^see licen[cs]e/i.test(kind) ? homepage : /^https?:/.exec(kind)?.input;
  return address ? `Custom: ${address.replace(/#.*/, '')}` : kind;
}

const nameOf = (licence: Licence) => (typeof licence === 'string' ? licence : (licence.type ?? licence.url));

/** Finds a package's licence text. `shipped` are the folders of all packages, since another one may hold it. */
export function licenceText(folder: string, shipped: readonly string[]): string {
  const manifest = manifestOf(folder);
  const repository = repositoryOf(manifest);
  const siblings = shipped.filter((other) => repository && repositoryOf(manifestOf(other)) === repository);
  return [folder, ...siblings].map(textIn).find(Boolean) ?? standardText(manifest, shipped);
}

function standardText(manifest: Manifest, shipped: readonly string[]): string {
  const kind = licenceKind(manifest);
  const sameKind = shipped.filter((other) => licenceKind(manifestOf(other)) === kind);
  const text = sameKind.map(textIn).find(Boolean) ?? '';
  const ownersLine = /^copyright.*\n+/gim;
  return `${manifest.name} comes without a licence text. Its makers name this licence: ${kind}\n\n${text.replace(ownersLine, '')}`.trim();
}

const repositoryOf = ({ repository }: Manifest) => (typeof repository === 'string' ? repository : repository?.url);

const textIn = (folder: string): string =>
  [...filesIn(folder)]
    .filter(isLicence)
    .sort()
    .map((name) => readFileSync(join(folder, name), 'utf8').replaceAll('\r\n', '\n').trim())
    .join('\n\n\n');
