import { ApolloLink, Observable, ServerError } from '@apollo/client';
import {
  Kind,
  OperationTypeNode,
  valueFromASTUntyped,
  type ConstArgumentNode,
  type ArgumentNode,
  type DirectiveNode,
  type FieldNode,
} from 'graphql';
import { restBodySerializers } from './restBodySerializers';

type Options = { uri: string; endpoints: Record<string, string>; fetch: typeof fetch };
type Values = Record<string, unknown>;
type Call = { field: FieldNode; directive: DirectiveNode };

/** Sends operations that have a `@rest` field as REST requests, and forwards all others. */
export const createRestLink = ({ uri, endpoints, fetch }: Options) =>
  new ApolloLink((operation, forward) => {
    const call = findRestCall(operation);
    if (!call) return forward(operation);
    const request = describeRequest(call, operation.variables);
    const url = (request.endpoint === undefined ? uri : (endpoints[request.endpoint] ?? uri)) + request.path;
    return new Observable((observer) => {
      const abort = new AbortController();
      const send = async () => {
        const response = await fetch(url, {
          method: request.method,
          ...request.serialize(request.input, operation.getContext().headers),
          signal: abort.signal,
        });
        const record = pickSelected(call.field, await readBody(response));
        // `pickSelected` leaves `__typename` out, so it comes from the directive's `type`. A null
        // record stays null.
        return { data: { [request.responseKey]: record && { ...record, __typename: request.type } } };
      };
      send().then(
        (result) => {
          observer.next(result);
          observer.complete();
        },
        (error: unknown) => observer.error(error),
      );
      // Unsubscribing before the reply cancels the fetch. After completion the abort has nothing
      // left to stop.
      return () => abort.abort();
    });
  });

function findRestCall({ query }: ApolloLink.Operation): Call | undefined {
  for (const definition of query.definitions) {
    if (definition.kind !== Kind.OPERATION_DEFINITION) continue;
    if (definition.operation === OperationTypeNode.SUBSCRIPTION) continue;
    for (const field of definition.selectionSet.selections) {
      if (field.kind !== Kind.FIELD) continue;
      const directive = field.directives?.find(({ name }) => name.value === 'rest');
      if (directive) return { field, directive };
    }
  }
  return undefined;
}

function describeRequest({ field, directive }: Call, variables: Values) {
  // Read without variables, so the directive's arguments must be literals: a variable there would
  // come out as undefined.
  const { type, path, method, endpoint, bodySerializer } = valuesOf(directive.arguments);
  const args = valuesOf(field.arguments, variables);
  // With the path `links/{args.id}` and an `id` of `a/b`, the path becomes `links/a%2Fb`, so the
  // slash adds no segment.
  return {
    type: String(type),
    path: String(path).replace(/\{args\.(\w+)\}/g, (_, name: string) => encodeURIComponent(String(args[name]))),
    method: String(method),
    endpoint: typeof endpoint === 'string' ? endpoint : undefined,
    input: typeof args.input === 'object' ? { ...args.input } : {},
    serialize: restBodySerializers[bodySerializer === 'formBodySerializer' ? bodySerializer : 'jsonBodySerializer'],
    responseKey: field.alias?.value ?? field.name.value,
  };
}

const valuesOf = (args: readonly (ArgumentNode | ConstArgumentNode)[] = [], variables?: Values): Values =>
  Object.fromEntries(args.map(({ name, value }) => [name.value, valueFromASTUntyped(value, variables)]));

/** Throws the same `ServerError` as the HTTP link, so that the error link handles both alike. */
async function readBody(response: Response): Promise<Values> {
  // Read before the status check, because the error carries the text as well.
  const bodyText = await response.text();
  if (!response.ok) {
    throw new ServerError(`Response not successful: Received status code ${response.status}`, { response, bodyText });
  }
  // `JSON.parse` would throw on an empty body, so that counts as an object without fields, which
  // `pickSelected` turns into null.
  return (bodyText && JSON.parse(bodyText)) || {};
}

/** Null when the body has none of the selected fields: such a response is empty, like a null GraphQL field. */
function pickSelected({ selectionSet }: FieldNode, body: Values): Values | null {
  const names = (selectionSet?.selections ?? [])
    .flatMap((selected) => (selected.kind === Kind.FIELD ? selected.name.value : []))
    .filter((name) => name !== '__typename');
  if (names.every((name) => body[name] === undefined)) return null;
  // A selected field that the body lacks becomes null: with `id` and `title` selected, `{ id: 7 }`
  // gives `{ id: 7, title: null }`.
  return Object.fromEntries(names.map((name) => [name, body[name] ?? null]));
}
