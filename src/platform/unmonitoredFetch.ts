import { fetch as expoFetch } from 'expo/fetch';

/** Monitoring wraps the global `fetch` and records every URL. Use this for a URL that is itself a secret. */
export const unmonitoredFetch: typeof fetch = expoFetch;
