/*
 * Fills a world's `People` with users and accounts built from fixed descriptions.
 * `addSeedCreators` adds those creators as they are, while `addFreshCreator` copies one under a
 * random name and returns the user with a new password. Both go through `addCreator`, which turns
 * each account's age into a creation date relative to the `now` it is given; only the 'empty'
 * story skips it, having no description to copy. The descriptions are shared by the whole process,
 * so a copy is made before names are changed.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { setPassword } from '../base/passwords.ts';
import type { LinkStory, People, Story, User } from '../base/people.ts';
import { DAY } from './days.ts';

/**
 * Counts in steps of 24 hours, not in calendar days: an age of 3 gives the instant 259,200,000 ms
 * before `now`, as a UTC string.
 */
const daysBefore = (now: Date, days: number) => new Date(now.getTime() - days * DAY).toISOString();

type Creator = {
  email: string;
  username: string;
  realName: string;
  isEmailVerified: boolean;
  signupMethod?: string;
  isAccountOwner?: boolean;
  accounts: {
    story: Story;
    linkStory?: LinkStory;
    username: string;
    pageTitle: string;
    description: string;
    timezone: string;
    /**
     * In days before `now`. `addCreator` takes it out and passes `createdAt` instead.
     */
    age: number;
    status?: string;
  }[];
};

/**
 * `as const` keeps each `story` a literal type; widened to plain strings, the pages would not fit
 * the manager's `accounts` below.
 */
const MANAGED_PAGES = [
  { story: 'beginner', username: 'lenafischer', pageTitle: 'Lena Fischer', description: 'I look after your pages.' },
  { story: 'musician', username: 'kammerchor', pageTitle: 'Kammerchor Nord', description: 'Thirty voices, no notes.' },
  { story: 'potter', username: 'atelier.brandt', pageTitle: 'Atelier Brandt', description: 'Ceramics from Leipzig.' },
  { story: 'beginner', username: 'Zweirad_Zentrale', pageTitle: 'Zweirad-Zentrale', description: 'We mend bicycles.' },
  { story: 'beginner', username: 'eiscafe_lido', pageTitle: 'Eiscafé Lido', description: 'Open until it snows.' },
  { story: 'beginner', username: 'buchladen', pageTitle: 'Der Buchladen', description: 'Ask us what to read.' },
  { story: 'beginner', username: 'altekantine', pageTitle: 'Alte Kantine', description: '', status: 'disabled' },
] as const;

/** The creators that the log-in page offers, in this order. */
export const SEED_CREATORS: Record<Exclude<Story, 'empty'> | 'manager', Creator> = {
  potter: {
    email: 'maya@example.com',
    username: 'mayamakes',
    realName: 'Maya Okafor',
    isEmailVerified: true,
    accounts: [
      {
        story: 'potter',
        username: 'mayamakes',
        pageTitle: 'Maya Okafor',
        description: 'Hand-thrown stoneware from Lisbon. New pieces every first Friday.',
        timezone: 'Europe/Lisbon',
        age: 540,
      },
    ],
  },
  musician: {
    email: 'theo@example.com',
    username: 'theolind',
    realName: 'Theo Lind',
    isEmailVerified: true,
    accounts: [
      {
        story: 'musician',
        username: 'theolind',
        pageTitle: 'Theo Lind',
        description: 'Songs for long trains. The new record is out now.',
        timezone: 'Europe/Stockholm',
        age: 900,
      },
      {
        story: 'musician',
        linkStory: 'band',
        username: 'nightferry',
        pageTitle: 'Night Ferry',
        description: 'Four friends, two guitars, one van.',
        timezone: 'Europe/Stockholm',
        age: 300,
      },
      {
        // Neither a title nor a picture yet.
        story: 'beginner',
        linkStory: 'lessons',
        username: 'theoteaches',
        pageTitle: '',
        description: '',
        timezone: 'Europe/Stockholm',
        age: 40,
      },
      {
        story: 'beginner',
        username: 'oldtapes',
        pageTitle: 'Old Tapes',
        description: 'An archive, resting.',
        timezone: 'Europe/Stockholm',
        age: 1500,
        status: 'disabled',
      },
    ],
  },
  beginner: {
    email: 'ines@example.com',
    username: 'inescozinha',
    realName: 'Inês Duarte',
    isEmailVerified: false,
    accounts: [
      {
        story: 'beginner',
        username: 'inescozinha',
        pageTitle: 'Inês cozinha',
        description: 'Receitas simples para dias cheios.',
        timezone: 'America/Sao_Paulo',
        age: 3,
      },
    ],
  },
  /** Looks after the pages of others, more of them than fit on a screen without a search. */
  manager: {
    email: 'lena@example.com',
    username: 'lenafischer',
    realName: 'Lena Fischer',
    isEmailVerified: true,
    signupMethod: 'google-oauth2',
    isAccountOwner: false,
    accounts: MANAGED_PAGES.map((page) => ({ ...page, timezone: 'Europe/Berlin', age: 200 })),
  },
};

export function addSeedCreators(people: People, now: Date): void {
  for (const creator of Object.values(SEED_CREATORS)) addCreator(people, now, creator);
}

/** What a new user has signed up with. By phone there is no e-mail address; an interrupted sign-up leaves nothing. */
export const SIGN_UPS = ['email', 'phone', 'nothing'] as const;
export type SignUp = (typeof SIGN_UPS)[number];

type CreatorOptions = {
  /**
   * 'manager' selects an entry of `SEED_CREATORS`, whereas 'empty' has none and gives a user to
   * whom no accounts are added here.
   */
  story: Story | 'manager';
  /** The number of seeded links. Defaults to the story's own. */
  links?: number;
  signUp?: SignUp;
};

/** Creates a unique user with a seeded creator's data, so that parallel journeys share no state. */
export function addFreshCreator(
  people: People,
  now: Date,
  { story, links, signUp = 'email' }: CreatorOptions,
): { user: User; password: string } {
  // Eight hex digits follow the story, as in 'potter1a2b3c4d'. The e-mail address and the account
  // usernames derive from this name, so it is what keeps parallel users apart.
  const name = `${story}${randomUUID().slice(0, 8)}`;
  const email = `${name}@example.com`;
  const password = randomBytes(9).toString('base64url');
  // The check also narrows `story` to the keys of `SEED_CREATORS`, which the lookup needs.
  const user =
    story === 'empty'
      ? people.addUser({ email, username: name, realName: 'New Creator' })
      : addCreator(people, now, renamed(SEED_CREATORS[story], name, email));
  // Applies to all of the user's accounts alike, disabled ones included. Without `links` it
  // assigns undefined, which stands for the story's own number, whereas 0 stays 0.
  for (const account of user.accounts) account.linkCount = links;
  // The user is created with an address and a name, which are blanked only afterwards: 'phone'
  // loses the address but keeps the username, and 'nothing' loses both.
  if (signUp !== 'email') user.email = '';
  if (signUp === 'phone') user.signupMethod = 'sms';
  if (signUp === 'nothing') user.username = '';
  setPassword(user, password);
  return { user, password };
}

/**
 * Builds new objects, so the seeded creator keeps its names. The first account takes the user's
 * name and later ones add their position: for 'musician1a2b3c4d' the second becomes
 * 'musician1a2b3c4d-2' and the fourth 'musician1a2b3c4d-4'. Titles, stories and ages stay as
 * seeded.
 */
const renamed = (creator: Creator, username: string, email: string): Creator => ({
  ...creator,
  email,
  username,
  accounts: creator.accounts.map((account, index) => ({
    ...account,
    username: index === 0 ? username : `${username}-${index + 1}`,
  })),
});

function addCreator(people: People, now: Date, { accounts, ...details }: Creator): User {
  const user = people.addUser(details);
  for (const { age, ...account } of accounts) people.addAccount(user, { ...account, createdAt: daysBefore(now, age) });
  return user;
}
