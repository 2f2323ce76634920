/**
 * Turns the input of a REST call into a request body and the headers that describe it. The given
 * headers are spread first, so a serializer's own `Content-Type` replaces one of the same
 * spelling.
 */
type Fields = Record<string, unknown>;
type Headers = Record<string, string>;
type BodySerializer = (data: Fields, headers: Headers) => { body: string; headers: Headers };

/** An operation picks one with `@rest(bodySerializer: …)`. The default is JSON. */
export const restBodySerializers = {
  jsonBodySerializer: (data, headers) => ({
    body: JSON.stringify(data),
    headers: { ...headers, 'Content-Type': 'application/json' },
  }),
  formBodySerializer: (data, headers) => ({
    body: Object.entries(data)
      .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
      .join('&'),
    headers: { ...headers, 'Content-Type': 'application/x-www-form-urlencoded' },
  }),
} satisfies Record<string, BodySerializer>;
