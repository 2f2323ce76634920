import type { Account } from '../../../base/people.ts';
import type { World } from '../../../base/world.ts';
import { createLink, type Link, type LinkDetails } from '../link.ts';
import { bandLinks } from './band.ts';
import { beginnerLinks } from './beginner.ts';
import { lessonLinks } from './lessons.ts';
import { musicianLinks } from './musician.ts';
import { potterLinks } from './potter.ts';
import { seedTools, type SeedTools } from './tools.ts';

const SEEDS: Record<Account['story'], (tools: SeedTools) => LinkDetails[]> = {
  potter: potterLinks,
  musician: musicianLinks,
  beginner: beginnerLinks,
  empty: () => [],
};

/** The musician's other pages, by their titles: two accounts that look the same would hide a mix-up. */
const OTHER_PAGES: Partial<Record<string, typeof potterLinks>> = { 'Night Ferry': bandLinks, '': lessonLinks };

export function seedLinks(owner: { account: Account; world: World }): Link[] {
  const seeds = OTHER_PAGES[owner.account.pageTitle] ?? SEEDS[owner.account.story];
  return seeds(seedTools(owner)).map((details) =>
    createLink(owner, { createdAt: owner.account.createdAt, ...details }),
  );
}
