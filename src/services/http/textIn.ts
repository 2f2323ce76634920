/** What an answer's body holds under the name, if that is a text with something in it. */
export function textIn(body: unknown, name: string): string | undefined {
  const value: unknown = typeof body === 'object' && body !== null ? Reflect.get(body, name) : undefined;
  return (typeof value === 'string' && value.trim()) || undefined;
}
