/** One request as the service received it. Tokens and what the sign-in pages are told are left out. */
export type Sent = {
  at: string;
  /** The GraphQL operation's name, or the method and path of any other request. */
  operation: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The variables of a GraphQL operation, or the body of any other request. */
  body: unknown;
  /** E-mail address of the user whose token came with it. */
  user: string | null;
  /** Status of the answer; null while there is none. */
  status: number | null;
};

export type Journal = {
  add: (entry: Sent) => void;
  /** Oldest first; of one operation if it is named, of one user if the address is given. */
  read: (only?: { operation?: string; user?: string }) => Sent[];
};

const LONGEST = 5000;

export function createJournal(): Journal {
  let entries: Sent[] = [];
  return {
    add: (entry) => {
      entries.push(entry);
      if (entries.length > LONGEST) entries = entries.slice(-LONGEST / 2);
    },
    read: ({ operation, user } = {}) =>
      entries.filter((entry) => (!operation || entry.operation === operation) && (!user || entry.user === user)),
  };
}
