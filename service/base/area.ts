import type { Call } from './call.ts';

/**
 * Declared as methods because their parameters are bivariant: each resolver can narrow `args` to the types that the
 * schema guarantees.
 */
type Resolvers = {
  root(args: object, call: Call): unknown;
  field(record: object, args: object, call: Call): unknown;
};
export type RootResolver = Resolvers['root'];
export type FieldResolver = Resolvers['field'];

/** Handles a plain HTTP request. Returns a Response, or a value to send as JSON. */
export type Route = (call: Call) => unknown;

/** One part of the service. Fields that a record carries itself need no resolver. */
export type Area = {
  /** SDL for what the service has beyond the app's schema. */
  schema?: string;
  queries?: Record<string, RootResolver>;
  mutations?: Record<string, RootResolver>;
  /** By type and field: `{ Account: { socialLinks: (account, args, call) => … } }`. */
  types?: Record<string, Record<string, FieldResolver>>;
  /** By method and path: "GET /link-info/types", "PUT /rest/account/:id" (`call.params.id`), "GET /site/*". */
  routes?: Record<string, Route>;
};
