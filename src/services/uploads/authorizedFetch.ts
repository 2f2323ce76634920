import { Environment } from '@/core/settings/Environment';
import { Authentication } from '../authentication/Authentication';
import { watchAccount } from '../graphql/watchAccount';

export type GatewayRequest = { method?: string; headers?: Record<string, string>; body?: string };
export type AuthorizedFetch = (request?: GatewayRequest) => Promise<Response>;

/** Adding a link waits behind an overlay until its picture is copied, and Android has no timeout of its own. */
const TIMEOUT_MS = 30_000;

/**
 * A fetch for the API gateway, or another endpoint of the service, that adds the access token current at the time of each
 * request. Like the GraphQL client, it sends a request again if the token is refused.
 */
export const createAuthorizedFetch =
  (endpoint?: string): AuthorizedFetch =>
  async (request = {}) => {
    const isAccountLeft = watchAccount();
    const send = (token?: string) => sendOnce(endpoint ?? Environment.MESH_URI ?? '', request, token);
    const token = await Authentication.getAccessTokenForRequest();
    const response = await send(token);
    if (response.status !== 401 || !token) return response;
    const renewed = await Authentication.replaceAccessToken(token);
    return renewed && !isAccountLeft() ? send(renewed) : response;
  };

function sendOnce(endpoint: string, request: GatewayRequest, token: string | undefined): Promise<Response> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT_MS);
  return fetch(endpoint, {
    ...request,
    headers: { ...request.headers, ...(token && { Authorization: `Bearer ${token}` }) },
    signal: abort.signal,
  }).finally(() => clearTimeout(timer));
}

export const authorizedFetch = createAuthorizedFetch();
