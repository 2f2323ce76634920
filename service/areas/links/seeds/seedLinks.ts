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
  return withCount(seeds(seedTools(owner)), owner.account.linkCount).map((details) =>
    createLink(owner, { createdAt: owner.account.createdAt, ...details }),
  );
}

/** As many links as wanted on the page: the story's own over and over, with numbers to tell them apart. */
function withCount(details: LinkDetails[], count: number | undefined): LinkDetails[] {
  if (count === undefined) return details;
  const onPage = details.filter(({ status, type }) => status !== 'ARCHIVED' && type !== 'GROUP');
  const rounds = Array.from({ length: Math.ceil(count / onPage.length) }, () => onPage);
  return rounds
    .flat()
    .slice(0, count)
    .map((link, index) => ({ ...link, title: link.title && `${link.title} ${index + 1}` }));
}
