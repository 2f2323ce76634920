/** The service's own time: it ticks like the machine's, from wherever a test has set it. */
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
