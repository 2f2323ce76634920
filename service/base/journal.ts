/** One request as the service received it. Tokens and sign-in secrets are left out. */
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
  /** Response status; null until there is a response. */
  status: number | null;
};

export type Journal = {
  add: (entry: Sent) => void;
  /** Oldest first, optionally filtered by operation name and by the user's e-mail address. */
  read: (only?: { operation?: string; user?: string }) => Sent[];
};

const MAX_ENTRIES = 5000;

export function createJournal(): Journal {
  let entries: Sent[] = [];
  return {
    add: (entry) => {
      entries.push(entry);
      if (entries.length > MAX_ENTRIES) entries = entries.slice(-MAX_ENTRIES / 2);
    },
    read: ({ operation, user } = {}) =>
      entries.filter((entry) => (!operation || entry.operation === operation) && (!user || entry.user === user)),
  };
}
