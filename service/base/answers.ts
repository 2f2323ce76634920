/**
 * Builds responses: `json`, `text` and `html` pass their content type to `answer`, with status 200
 * unless another is given, while `redirect` sends no body, only a location.
 */
export const json = (body: unknown, status = 200) => answer(JSON.stringify(body), 'application/json', status);

export const text = (body: string, status = 200) => answer(body, 'text/plain; charset=utf-8', status);

export const html = (body: string, status = 200) => answer(body, 'text/html; charset=utf-8', status);

/** 303, so that the answer to a form leads on with GET. */
export const redirect = (location: string) => new Response(null, { status: 303, headers: { location } });

export const answer = (body: BodyInit, type: string, status = 200) =>
  new Response(body, { status, headers: { 'content-type': type } });
