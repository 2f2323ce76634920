export type Verdict = 'safe' | 'sensitive' | 'unsafe';

const isAt = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

/** An address as creators type it: a web address may lack its scheme. */
export function parseAddress(typed: string): URL | undefined {
  const text = typed.trim();
  const whole = /^[a-z][a-z+-]*:/i.test(text) ? text : `https://${text}`;
  return URL.canParse(whole) ? new URL(whole) : undefined;
}

/** Where a link with this address takes a visitor: to a web page, a message or a call, and nowhere else. */
export function destinationOf(typed: string): string | undefined {
  const address = parseAddress(typed);
  if (!address) return undefined;
  const isPage = isWebAddress(address.href) && address.hostname.includes('.');
  return isPage || ['mailto:', 'sms:', 'tel:'].includes(address.protocol) ? address.href : undefined;
}

/** What the moderation says of an address: two domains that nobody can own stand for all bad ones. */
export function judgeAddress(address: string): Verdict {
  const hostname = parseAddress(address)?.hostname ?? '';
  if (isAt(hostname, 'unsafe.example')) return 'unsafe';
  return isAt(hostname, 'sensitive.example') ? 'sensitive' : 'safe';
}

/** Whether an address may stand behind a link: one that runs code in whoever follows it may not. */
export const isWebAddress = (address: string): boolean =>
  URL.canParse(address) && ['http:', 'https:'].includes(new URL(address).protocol);
