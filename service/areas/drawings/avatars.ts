/**
 * Draws a default avatar, a white flower on a diagonal gradient, in one of three colour pairs; the
 * second colour also fills its centre.
 */
const COLOURS: Record<string, [string, string]> = {
  blue: ['#9CC5F7', '#2A5BD7'],
  green: ['#D6EE8C', '#2E7D46'],
  purple: ['#E7C3F5', '#6B2FA0'],
};

/** SVG content for the default avatars offered to new creators. */
export function defaultAvatar(colour: string): string | undefined {
  // The empty fallback lets an unknown colour end in undefined instead of a failed destructuring.
  const [from, to] = COLOURS[colour] ?? [];
  if (!from) return undefined;
  return `
  <defs><linearGradient id="background" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
  <path d="M0 0h400v400H0z" fill="url(#background)"/>
  <path d="M200 84l24 66 66-24-24 66 66 24-66 24 24 66-66-24-24 66-24-66-66 24 24-66-66-24 66-24-24-66 66 24z" fill="#fff" opacity=".92"/>
  <circle cx="200" cy="216" r="30" fill="${to}"/>`;
}
