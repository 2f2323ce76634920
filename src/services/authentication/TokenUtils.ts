import { jwtDecode } from 'jwt-decode';

export const TokenUtils = {
  /** A token that names no expiry counts as expired. */
  isExpired: (jwt: string): boolean => (jwtDecode(jwt).exp ?? 0) < Date.now() / 1000,
};
