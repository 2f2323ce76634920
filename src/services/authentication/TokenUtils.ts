import { jwtDecode } from 'jwt-decode';

export const TokenUtils = {
  /** A token without an `exp` claim counts as expired. */
  isExpired: (jwt: string): boolean => (jwtDecode(jwt).exp ?? 0) < Date.now() / 1000,
};
