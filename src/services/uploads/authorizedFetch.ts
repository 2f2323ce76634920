import { Environment } from '@/core/settings/Environment';
import { Authentication } from '../authentication/Authentication';

export type GatewayRequest = { method?: string; headers?: Record<string, string>; body?: string };
export type AuthorizedFetch = (request?: GatewayRequest) => Promise<Response>;

/** Requests to the API gateway in the name of whoever is signed in when they are sent. */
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
