import { invalid } from '../../base/refusal.ts';
import { isWebAddress } from '../../story/addresses.ts';

const HANDLE = /@([\w.]{1,30})/;
const NUMBER = /^\+([1-9]\d{3,14})$/;
const MAIL = /^([^\s@]+@[^\s@]+\.[^\s@]+)$/;

/** What is entered for some platforms, and what it is kept as. */
const SHORT_FORMS: Record<string, [entered: RegExp, start: string]> = {
  EMAIL_ADDRESS: [MAIL, 'mailto:'],
  PHONE: [/^(\+[1-9]\d{3,14})$/, 'tel:'],
  WHATSAPP: [NUMBER, 'https://api.whatsapp.com/send?phone='],
  INSTAGRAM: [HANDLE, 'https://instagram.com/'],
  TIKTOK: [HANDLE, 'https://tiktok.com/'],
  X: [HANDLE, 'https://x.com/'],
  TWITTER: [HANDLE, 'https://twitter.com/'],
  AIRCHAT: [HANDLE, 'https://air.chat/'],
  THREADS: [/(@[\w.]{1,30})/, 'https://www.threads.net/'],
};

/** The address that an icon leads to: creators enter a name, a number or an address, as it is usual on the platform. */
export function iconAddress(type: string, entered: string): string {
  const [pattern, start] = SHORT_FORMS[type] ?? [];
  if (entered === '' || (start && entered.startsWith(start))) return entered;
  const short = pattern?.exec(entered)?.[1];
  if (short) return `${start}${short}`;
  if (start?.startsWith('http') === false || !isWebAddress(entered))
    throw invalid({ url: 'This is no address for this icon' });
  return entered;
}
