/** No request is monitored in a browser. Looked up on each call, because tests replace it. */
export const unmonitoredFetch: typeof fetch = (...request) => fetch(...request);
