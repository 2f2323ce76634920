/*
 * Builds an account's starting links from its story. The story picks a seed function, which gets
 * helper tools bound to the owner and returns plain link details; these are optionally repeated to
 * a requested number, and only then turned into links.
 */
import type { Account, LinkStory } from '../../../base/people.ts';
import type { World } from '../../../base/world.ts';
import { createLink, type Link, type LinkDetails } from '../link.ts';
import { bandLinks } from './band.ts';
import { beginnerLinks } from './beginner.ts';
import { lessonLinks } from './lessons.ts';
import { musicianLinks } from './musician.ts';
import { potterLinks } from './potter.ts';
import { seedTools, type SeedTools } from './tools.ts';

const SEEDS: Record<LinkStory, (tools: SeedTools) => LinkDetails[]> = {
  potter: potterLinks,
  musician: musicianLinks,
  band: bandLinks,
  lessons: lessonLinks,
  beginner: beginnerLinks,
  empty: () => [],
};

export function seedLinks(owner: { account: Account; world: World }): Link[] {
  const { story, linkStory = story, linkCount, createdAt } = owner.account;
  const details = SEEDS[linkStory](seedTools(owner));
  // The spread comes last, so a seed's own `createdAt` wins over the account's.
  return withCount(details, linkCount).map((link) => createLink(owner, { createdAt, ...link }));
}

/** Repeats the seeded links until there are `count`, numbering the titles to tell them apart. */
function withCount(details: LinkDetails[], count: number | undefined): LinkDetails[] {
  if (count === undefined) return details;
  const onPage = details.filter(({ status, type }) => (status ?? 'ACTIVE') === 'ACTIVE' && type !== 'GROUP');
  // With 4 eligible links and a count of 10, this makes 3 rounds, 12 entries, which are then cut
  // to 10.
  const rounds = Array.from({ length: Math.ceil(count / onPage.length) }, () => onPage);
  return rounds
    .flat()
    .slice(0, count)
    .map((link, index) => ({ ...structuredClone(link), title: link.title && `${link.title} ${index + 1}` }));
}
