/** The system time plus an offset that tests can set. */
export type Clock = {
  now: () => Date;
  set: (now: Date) => void;
  advance: (milliseconds: number) => void;
};

export function createClock(): Clock {
  let offset = 0;
  return {
    now: () => new Date(Date.now() + offset),
    set: (now) => {
      offset = now.getTime() - Date.now();
    },
    advance: (milliseconds) => {
      offset += milliseconds;
    },
  };
}
