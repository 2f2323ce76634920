import type { Account } from '../../../base/people.ts';
import type { World } from '../../../base/world.ts';
import { createLink, type Link, type LinkDetails } from '../link.ts';
import { bandLinks } from './band.ts';
import { beginnerLinks } from './beginner.ts';
import { musicianLinks } from './musician.ts';
import { potterLinks } from './potter.ts';
import { seedTools, type SeedTools } from './tools.ts';

const SEEDS: Record<Account['story'], (tools: SeedTools) => LinkDetails[]> = {
  potter: potterLinks,
  musician: musicianLinks,
  beginner: beginnerLinks,
  empty: () => [],
};

export function seedLinks(owner: { account: Account; world: World }): Link[] {
  // The musician's second page is the band's: two accounts that look the same would hide a mix-up.
  const seeds = owner.account.pageTitle === 'Night Ferry' ? bandLinks : SEEDS[owner.account.story];
  return seeds(seedTools(owner)).map((details) =>
    createLink(owner, { createdAt: owner.account.createdAt, ...details }),
  );
}
