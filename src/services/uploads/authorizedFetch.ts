import { Environment } from '@/core/settings/Environment';
import { Authentication } from '../authentication/Authentication';

export type GatewayRequest = { method?: string; headers?: Record<string, string>; body?: string };
export type AuthorizedFetch = (request?: GatewayRequest) => Promise<Response>;

/** Adding a link waits behind an overlay until its picture is copied, and Android has no timeout of its own. */
const TIMEOUT_MS = 30_000;

/** A fetch for the API gateway that adds the access token current at the time of each request. */
export const createAuthorizedFetch =
  (endpoint?: string, token?: string): AuthorizedFetch =>
  async (request = {}) => {
    const current = token ?? (await Authentication.getAccessTokenForRequest());
    const abort = new AbortController();
    const timer = setTimeout(() => abort.abort(), TIMEOUT_MS);
    return fetch(endpoint ?? Environment.MESH_URI ?? '', {
      ...request,
      headers: { ...request.headers, ...(current && { Authorization: `Bearer ${current}` }) },
      signal: abort.signal,
    }).finally(() => clearTimeout(timer));
  };

export const authorizedFetch = createAuthorizedFetch();
