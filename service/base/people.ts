import { randomUUID } from 'node:crypto';
import type { Clock } from './clock.ts';

/** Selects the seed data of a new account. Each area seeds its own part. */
export type Story = 'potter' | 'musician' | 'beginner' | 'empty';

/** A creator's accounts get different links, because identical pages would hide a mix-up between them. */
export type LinkStory = Story | 'band' | 'lessons';

/** The fields that every area needs. Anything else is kept in the state of the area that uses it. */
export type Account = {
  id: number;
  uuid: string;
  story: Story;
  linkStory?: LinkStory;
  /** Overrides the story's number of seeded links. */
  linkCount?: number;
  username: string;
  realName: string;
  pageTitle: string;
  description: string;
  /** 'active', or 'disabled' when it can't be switched to. */
  status: string;
  timezone: string;
  createdAt: string;
};

export type User = {
  id: number;
  uuid: string;
  email: string;
  realName: string;
  username: string;
  isEmailVerified: boolean;
  /** The identity service's connection that the user signed up with. */
  signupMethod: string;
  /** False for somebody who looks after other people's pages. */
  isAccountOwner: boolean;
  accounts: Account[];
  selectedAccount: Account | null;
};

/** Names a user to the controls, the request log and the flags: by e-mail address, or what there is instead. */
export const keyOf = ({ email, username, uuid }: User): string => email || username || uuid;

export type NewUser = Pick<User, 'email' | 'username' | 'realName'> &
  Partial<Pick<User, 'isEmailVerified' | 'signupMethod' | 'isAccountOwner'>>;
export type NewAccount = Pick<Account, 'username' | 'story'> & Partial<Omit<Account, 'id' | 'uuid'>>;

/** The users and accounts of one service instance. */
export class People {
  readonly users: User[] = [];
  readonly #clock: Clock;
  #lastId = 1000;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  nextId(): number {
    this.#lastId += 1;
    return this.#lastId;
  }

  addUser(details: NewUser): User {
    const user: User = {
      isEmailVerified: false,
      signupMethod: 'Username-Password-Authentication',
      isAccountOwner: true,
      ...details,
      id: this.nextId(),
      uuid: randomUUID(),
      accounts: [],
      selectedAccount: null,
    };
    this.users.push(user);
    return user;
  }

  /** The first account of a user becomes the selected one. */
  addAccount(user: User, details: NewAccount): Account {
    const account: Account = {
      realName: user.realName,
      pageTitle: `@${details.username}`,
      description: '',
      status: 'active',
      timezone: 'Europe/Lisbon',
      createdAt: this.#clock.now().toISOString(),
      ...details,
      id: this.nextId(),
      uuid: randomUUID(),
    };
    user.accounts.push(account);
    user.selectedAccount ??= account;
    return account;
  }

  removeUser(user: User): void {
    this.users.splice(this.users.indexOf(user), 1);
  }

  userByEmail(email: string): User | undefined {
    const wanted = email.trim().toLowerCase();
    return wanted ? this.users.find((user) => user.email.toLowerCase() === wanted) : undefined;
  }

  userByKey(key: string): User | undefined {
    return this.userByEmail(key) ?? this.users.find((user) => keyOf(user) === key);
  }

  accountByUsername(username: string): Account | undefined {
    const wanted = username.trim().toLowerCase();
    return this.users.flatMap((user) => user.accounts).find((account) => account.username.toLowerCase() === wanted);
  }

  isUsernameTaken(username: string): boolean {
    const wanted = username.trim().toLowerCase();
    return (
      this.users.some((user) => user.username.toLowerCase() === wanted) || this.accountByUsername(wanted) !== undefined
    );
  }
}
