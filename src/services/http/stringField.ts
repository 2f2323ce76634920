/** A field of a response body, trimmed. Undefined unless it is a non-empty string. */
export function stringField(body: unknown, name: string): string | undefined {
  const value: unknown = typeof body === 'object' && body !== null ? Reflect.get(body, name) : undefined;
  return (typeof value === 'string' && value.trim()) || undefined;
}
