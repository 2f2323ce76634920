export type Verdict = 'safe' | 'sensitive' | 'unsafe';

const isAt = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

/** What the moderation says of an address: two domains that nobody can own stand for all bad ones. */
export function judgeAddress(address: string): Verdict {
  if (!URL.canParse(address)) return 'safe';
  const { hostname } = new URL(address);
  if (isAt(hostname, 'unsafe.example')) return 'unsafe';
  return isAt(hostname, 'sensitive.example') ? 'sensitive' : 'safe';
}
