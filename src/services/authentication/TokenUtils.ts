import { jwtDecode } from 'jwt-decode';

/** How far the phone's clock is ahead of the service's, in seconds. Unknown until this run has received a token. */
let clockLead = 0;

const now = (): number => Date.now() / 1000;

export const TokenUtils = {
  /** A token without an `exp` claim counts as expired. */
  isExpired: (jwt: string): boolean => (jwtDecode(jwt).exp ?? 0) < now() - clockLead,

  /** Learns the service's time from a token that it has just issued. To a fast clock, every new token would look expired. */
  readClock(jwt: string): void {
    const { iat } = jwtDecode(jwt);
    if (iat !== undefined) clockLead = now() - iat;
  },
};
