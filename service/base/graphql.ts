/*
 * Builds the executable schema and answers GraphQL requests with it. At creation the SDL of all
 * areas is joined to the schema text and their resolvers are attached to its fields. Each request
 * is then parsed and validated, or taken from the cache, checked against the path it came in on,
 * and executed with the call as context.
 */
import {
  buildSchema,
  execute,
  GraphQLError,
  isObjectType,
  parse,
  validate,
  type DocumentNode,
  type GraphQLFieldResolver,
  type GraphQLSchema,
} from 'graphql';
import type { Area } from './area.ts';
import type { Call } from './call.ts';
import { Refusal } from './refusal.ts';
import type { GraphQLRequest } from './requests.ts';
import { json } from './responses.ts';

export type GraphQLEndpoint = (request: GraphQLRequest, call: Call) => Promise<Response>;

/** Says for each root field of an operation which URL path serves it. */
type RoutesOf = (document: DocumentNode, operationName?: string) => { field: string; path: string }[];

export function createGraphQLEndpoint(schemaText: string, areas: Area[], routesOf: RoutesOf): GraphQLEndpoint {
  const schema = buildSchema([schemaText, ...areas.map((area) => area.schema ?? '')].join('\n'));
  for (const area of areas) attachResolvers(area, schema);
  rejectMissingResolvers(schema);
  // Keyed by the exact query text, and holds failures as well as documents. Variables aren't part
  // of the key because validation doesn't look at their values.
  const checked = new Map<string, DocumentNode | readonly GraphQLError[]>();

  const check = (query: string) => {
    const known = checked.get(query) ?? parseAndValidate(schema, query);
    checked.set(query, known);
    return known;
  };

  return async ({ query, operationName, variables }, call) => {
    const document = check(query);
    // A parsed document has a `kind`, an array of errors doesn't.
    if (!('kind' in document)) return json({ errors: document }, 400);
    // Comes before `execute`, so a mutation sent to the wrong path changes nothing.
    const misplaced = routesOf(document, operationName).find(({ path }) => path !== call.url.pathname);
    if (misplaced) {
      const message = `${misplaced.field} is served at ${misplaced.path}, not at ${call.url.pathname}`;
      return json({ errors: [{ message, extensions: { code: 'WRONG_ENDPOINT' } }] }, 400);
    }
    const result = await execute({ schema, document, operationName, variableValues: variables, contextValue: call });
    // Errors thrown by resolvers arrive here in the result, next to whatever data could be
    // produced, and are sent with status 200.
    result.errors?.forEach(logUnexpectedError);
    return json(result);
  };
}

/** A root field without a resolver must fail rather than look like an empty result. */
function rejectMissingResolvers(schema: GraphQLSchema): void {
  const roots = [schema.getQueryType(), schema.getMutationType()];
  for (const field of roots.flatMap((root) => Object.values(root?.getFields() ?? {}))) {
    // `??=` spares the resolvers that areas have attached.
    field.resolve ??= () => {
      throw new Refusal(501, 'NOT_BUILT', `The local service has no resolver for ${field.name}`);
    };
  }
}

function attachResolvers({ queries = {}, mutations = {}, types = {} }: Area, schema: GraphQLSchema): void {
  for (const [name, resolver] of Object.entries(queries)) {
    fieldOf(schema, 'Query', name).resolve = (_root, args, call) => resolver(args, call);
  }
  for (const [name, resolver] of Object.entries(mutations)) {
    fieldOf(schema, 'Mutation', name).resolve = (_root, args, call) => resolver(args, call);
  }
  for (const [type, fields] of Object.entries(types)) {
    for (const [name, resolver] of Object.entries(fields)) {
      fieldOf(schema, type, name).resolve = (record, args, call) => resolver(record, args, call);
    }
  }
}

function fieldOf(
  schema: GraphQLSchema,
  typeName: string,
  name: string,
): { resolve?: GraphQLFieldResolver<object, Call> } {
  const type = schema.getType(typeName);
  const field = isObjectType(type) ? type.getFields()[name] : undefined;
  // Thrown while the endpoint is created, so a misspelt resolver name stops its creation instead
  // of going unnoticed.
  if (!field)
    throw new Error(
      `The schema has no field ${typeName}.${name}, but an area of the local service has a resolver for it`,
    );
  return field;
}

function parseAndValidate(schema: GraphQLSchema, query: string): DocumentNode | readonly GraphQLError[] {
  // `parse` throws on a syntax error while `validate` returns a list; both end up as an array,
  // which `check` can cache.
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    return errors.length > 0 ? errors : document;
  } catch (error) {
    return [error instanceof GraphQLError ? error : new GraphQLError(String(error))];
  }
}

/** A `Refusal` is an expected response. Anything else is a bug in this service. */
function logUnexpectedError(error: GraphQLError): void {
  // GraphQL wraps what a resolver throws, so the check has to look at `originalError`.
  if (!(error.originalError instanceof Refusal)) console.error(error.originalError ?? error);
}
