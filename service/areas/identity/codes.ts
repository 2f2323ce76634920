import { createHash, randomBytes } from 'node:crypto';
import type { Grant } from '../../base/sessions.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';

const LIFETIME = 60_000;

type Code = { grant: Grant; challenge: string; callback: string; expiresAt: number };

const codesOf = worldState(() => new Map<string, Code>());

/** Issues a single-use authorization code, valid for a minute and bound to the PKCE challenge. */
export function issueCode(world: World, details: Omit<Code, 'expiresAt'>): string {
  const code = randomBytes(24).toString('base64url');
  codesOf(world).set(code, { ...details, expiresAt: world.clock.now().getTime() + LIFETIME });
  return code;
}

/** Returns the code's grant, or null. The code is consumed either way. */
export function redeemCode(
  world: World,
  code: string,
  request: { clientId: string; callback: string; verifier: string },
): Grant | null {
  const issued = codesOf(world).get(code);
  codesOf(world).delete(code);
  if (!issued || issued.expiresAt < world.clock.now().getTime()) return null;
  const isSameApp = issued.grant.clientId === request.clientId && issued.callback === request.callback;
  const challenge = createHash('sha256').update(request.verifier).digest('base64url');
  return isSameApp && challenge === issued.challenge ? issued.grant : null;
}
