/** Parses a JSON, form or text body from a clone, so that the route can still read the request. */
export async function readBody(request: Request): Promise<unknown> {
  const type = request.headers.get('content-type') ?? '';
  if (!/json|text|urlencoded/.test(type)) return undefined;
  const text = await request.clone().text();
  if (type.includes('urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

export type GraphQLRequest = { query: string; operationName?: string; variables?: Record<string, unknown> };

export const isGraphQLRequest = (body: unknown): body is GraphQLRequest =>
  typeof body === 'object' && body !== null && 'query' in body && typeof body.query === 'string';

/** A GraphQL operation's name, or the method and path of any other request. */
export function operationOf(method: string, path: string, body: unknown): string {
  if (!isGraphQLRequest(body)) return `${method} ${path}`;
  return body.operationName ?? /\b(?:query|mutation)\s+(\w+)/.exec(body.query)?.[1] ?? 'unnamed';
}
