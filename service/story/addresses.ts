export type Verdict = 'safe' | 'sensitive' | 'unsafe';

const isAt = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

/** What the moderation says of an address: two domains that nobody can own stand for all bad ones. */
export function judgeAddress(address: string): Verdict {
  if (!URL.canParse(address)) return 'safe';
  const { hostname } = new URL(address);
  if (isAt(hostname, 'unsafe.example')) return 'unsafe';
  return isAt(hostname, 'sensitive.example') ? 'sensitive' : 'safe';
}

/** Whether an address may stand behind a link: one that runs code in whoever follows it may not. */
export const isWebAddress = (address: string): boolean =>
  URL.canParse(address) && ['http:', 'https:'].includes(new URL(address).protocol);
