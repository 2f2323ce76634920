import { Environment } from '@/core/settings/Environment';
import { Authentication } from '../authentication/Authentication';

export type GatewayRequest = { method?: string; headers?: Record<string, string>; body?: string };
export type AuthorizedFetch = (request?: GatewayRequest) => Promise<Response>;

/** A fetch for the API gateway that adds the access token current at the time of each request. */
export const createAuthorizedFetch =
  (endpoint?: string, token?: string): AuthorizedFetch =>
  async (request = {}) => {
    const current = token ?? (await Authentication.getAccessTokenForRequest());
    return fetch(endpoint ?? Environment.MESH_URI ?? '', {
      ...request,
      headers: { ...request.headers, ...(current && { Authorization: `Bearer ${current}` }) },
    });
  };

export const authorizedFetch = createAuthorizedFetch();
