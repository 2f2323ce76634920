import { createHash, randomBytes } from 'node:crypto';
import type { Grant } from '../../base/sessions.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';

const LIFETIME = 60_000;

type Code = { grant: Grant; challenge: string; callback: string; expiresAt: number };

const codesOf = worldState(() => new Map<string, Code>());

/** A code that the holder of the challenge's verifier can exchange for tokens, once and soon. */
export function issueCode(world: World, details: Omit<Code, 'expiresAt'>): string {
  const code = randomBytes(24).toString('base64url');
  codesOf(world).set(code, { ...details, expiresAt: world.clock.now().getTime() + LIFETIME });
  return code;
}

/** The grant behind a code, or null. The code is spent either way. */
export function redeemCode(
  world: World,
  code: string,
  asked: { clientId: string; callback: string; verifier: string },
): Grant | null {
  const known = codesOf(world).get(code);
  codesOf(world).delete(code);
  if (!known || known.expiresAt < world.clock.now().getTime()) return null;
  const isSameApp = known.grant.clientId === asked.clientId && known.callback === asked.callback;
  const challenge = createHash('sha256').update(asked.verifier).digest('base64url');
  return isSameApp && challenge === known.challenge ? known.grant : null;
}
