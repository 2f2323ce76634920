import { invalid } from '../../base/refusal.ts';
import { isWebUrl } from '../../story/urls.ts';

const HANDLE = /@([\w.]{1,30})/;
const NUMBER = /^\+([1-9]\d{3,14})$/;
const MAIL = /^([^\s@]+@[^\s@]+\.[^\s@]+)$/;

/** By platform: the pattern of the short input, and the URL prefix that it is stored with. */
const SHORT_FORMS: Record<string, [entered: RegExp, prefix: string]> = {
  EMAIL_ADDRESS: [MAIL, 'mailto:'],
  PHONE: [/^(\+[1-9]\d{3,14})$/, 'tel:'],
  WHATSAPP: [NUMBER, 'https://api.whatsapp.com/send?phone='],
  INSTAGRAM: [HANDLE, 'https://instagram.com/'],
  TIKTOK: [HANDLE, 'https://tiktok.com/'],
  X: [HANDLE, 'https://x.com/'],
  TWITTER: [HANDLE, 'https://twitter.com/'],
  AIRCHAT: [HANDLE, 'https://getairchat.com/'],
  THREADS: [/(@[\w.]{1,30})/, 'https://www.threads.net/'],
};

/** Builds an icon's URL from what the creator entered: a handle, a phone number, an e-mail address or a URL. */
export function iconUrl(type: string, entered: string): string {
  const [pattern, prefix] = SHORT_FORMS[type] ?? [];
  if (entered === '' || (prefix && entered.startsWith(prefix))) return entered;
  const short = pattern?.exec(entered)?.[1];
  if (short) return `${prefix}${short}`;
  if (prefix?.startsWith('http') === false || !isWebUrl(entered))
    throw invalid({ url: 'This is no address for this icon' });
  return entered;
}
