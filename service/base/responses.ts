/**
 * Builds HTTP responses: the JSON, text and HTML helpers each fix a content type and share
 * `respond`, while `redirect` has no body.
 */
export const json = (body: unknown, status = 200) => respond(JSON.stringify(body), 'application/json', status);

export const text = (body: string, status = 200) => respond(body, 'text/plain; charset=utf-8', status);

export const html = (body: string, status = 200) => respond(body, 'text/html; charset=utf-8', status);

/** 303, so that the browser follows a form's POST with a GET. */
export const redirect = (location: string) => new Response(null, { status: 303, headers: { location } });

/**
 * Can stand below its users because they read it only when called.
 */
export const respond = (body: BodyInit, type: string, status = 200) =>
  new Response(body, { status, headers: { 'content-type': type } });
