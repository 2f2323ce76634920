import type { Area } from '../../base/area.ts';

/** The signed-in user with the accounts. */
export const account: Area = {
  queries: {
    currentUser: (_args, { user }) => user,
  },
};
