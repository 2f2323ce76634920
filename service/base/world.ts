import { createClock, type Clock } from './clock.ts';
import { Faults } from './faults.ts';
import { createJournal, type Journal } from './journal.ts';
import { People } from './people.ts';
import { Sessions } from './sessions.ts';

/** Everything that one instance of the service holds. A reset replaces it whole. */
export type World = {
  /** The base URL of this instance, without a trailing slash. */
  origin: string;
  clock: Clock;
  people: People;
  journal: Journal;
  faults: Faults;
  sessions: Sessions;
};

export function createWorld(origin: string): World {
  const clock = createClock();
  const people = new People(clock);
  return {
    origin,
    clock,
    people,
    sessions: new Sessions(`${origin}/identity/`, people),
    journal: createJournal(),
    faults: new Faults(),
  };
}
