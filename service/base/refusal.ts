/**
 * An expected error. Thrown anywhere, it reaches a GraphQL caller as an error with `extensions.code`
 * (and `extensions.fields`), a REST caller as a status with the JSON body `{ code, message, errors }`.
 */
export class Refusal extends Error {
  status: number;
  extensions: { code: string; fields?: Record<string, string> };

  constructor(status: number, code: string, message: string, fields?: Record<string, string>) {
    super(message);
    this.status = status;
    this.extensions = fields ? { code, fields } : { code };
  }
}

/** Invalid input. `fields` maps each invalid field to the reason. */
export const invalid = (fields: Record<string, string>, code = 'BAD_USER_INPUT') =>
  new Refusal(422, code, Object.values(fields)[0] ?? 'Invalid input', fields);

/** There is no such record, or it is somebody else's: the caller must not learn which. */
export const notFound = (what: string) => new Refusal(404, 'NOT_FOUND', `${what} not found`);

/** The record is the caller's, but the account's state doesn't allow this. */
export const forbidden = (message: string, code = 'FORBIDDEN') => new Refusal(403, code, message);

export const unauthorised = (message: string) => new Refusal(401, 'UNAUTHENTICATED', message);
