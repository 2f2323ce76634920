/*
 * Holds the short links of a world in one list, searched by path, by uuid or by destination.
 * Lookups by path ignore the owner, because a visitor only has the path; the other two demand the
 * owning account. Callers that change a path must first ask isWellFormedPath and isPathFree, as
 * nothing here checks a later assignment.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import type { Account } from '../../base/people.ts';
import { invalid } from '../../base/refusal.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { isWebUrl } from '../../story/urls.ts';

export type ShortLink = { uuid: string; owner: Account; path: string; destinationUrl: string };

/** All accounts share one set of paths. */
const directoryOf = worldState((): ShortLink[] => []);

const atPath = (world: World, path: string) => directoryOf(world).find((known) => known.path === path);

/**
 * Owners are compared by identity, so the caller must pass the same Account object that the link
 * was added with. A null or undefined uuid finds nothing.
 */
export const shortLinkOf = (world: World, owner: Account, uuid: string | null | undefined): ShortLink | undefined =>
  directoryOf(world).find((known) => known.uuid === uuid && known.owner === owner);

export const shortLinkByDestination = (world: World, owner: Account, url: string): ShortLink | undefined =>
  directoryOf(world).find((known) => known.destinationUrl === url && known.owner === owner);

export const destinationOf = (world: World, path: string): string | undefined => atPath(world, path)?.destinationUrl;

export function addShortLink(world: World, owner: Account, destinationUrl: string): ShortLink {
  // Six bytes become eight base64url characters, all of which isWellFormedPath accepts.
  const path = randomBytes(6).toString('base64url');
  // The check throws before the push, so a refused destination adds no entry.
  const link = { uuid: randomUUID(), owner, path, destinationUrl: checkedDestination(destinationUrl) };
  directoryOf(world).push(link);
  return link;
}

export function checkedDestination(url: string): string {
  const isAllowed = isWebUrl(url) || /^(mailto|tel|sms):/i.test(url);
  if (!isAllowed) throw invalid({ destinationUrl: 'A short link leads to a web, mailto, tel or sms URL' });
  return url;
}

export const isWellFormedPath = (path: string) => /^[\w-]{1,120}$/.test(path);

/** Taken from the start. The empty path is the short-link site's own home page. */
const RESERVED_PATHS = ['', 'help', 'shop', 'taken'];

/** Says nothing about the path's format, which is checked when it is saved. */
export const isPathFree = (world: World, path: string): boolean =>
  !RESERVED_PATHS.includes(path) && atPath(world, path) === undefined;
