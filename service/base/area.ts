import type { Call } from './call.ts';

/**
 * Answers a field of Query or Mutation, or of a record (which then comes first). Written as methods because
 * TypeScript lets those narrow their arguments: each resolver names the types that the schema promises it.
 */
type Resolvers = {
  root(args: object, call: Call): unknown;
  field(record: object, args: object, call: Call): unknown;
};
export type RootResolver = Resolvers['root'];
export type FieldResolver = Resolvers['field'];

/** Answers a plain HTTP request with a Response, or with what is to be sent as JSON. */
export type Route = (call: Call) => unknown;

/** One part of the service. Fields that a record carries itself need no resolver. */
export type Area = {
  /** What the service's schema has beyond the app's, in the schema language. */
  schema?: string;
  queries?: Record<string, RootResolver>;
  mutations?: Record<string, RootResolver>;
  /** By type and field: `{ Account: { socialLinks: (account, args, call) => … } }`. */
  types?: Record<string, Record<string, FieldResolver>>;
  /** By method and path: "GET /link-info/types", "PUT /rest/account/:id" (`call.params.id`), "GET /site/*". */
  routes?: Record<string, Route>;
};
