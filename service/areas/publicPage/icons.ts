import { markup, Markup } from '../../pages/markup.ts';

/** 24 by 24 icons for the most common types. Other types show their first letter. */
const ICONS: Record<string, string> = {
  INSTAGRAM:
    '<rect x="3" y="3" width="18" height="18" rx="5"/><circle cx="12" cy="12" r="4"/><circle cx="17" cy="7" r=".6"/>',
  TIKTOK: '<path d="M13 4v11.5a3.5 3.5 0 1 1-3.5-3.5M13 4c.4 3 2.300 4.600 5 4.800"/>',
  YOUTUBE: '<rect x="2.500" y="5" width="19" height="14" rx="4"/><path d="m10 9 5 3-5 3z"/>',
  SPOTIFY:
    '<circle cx="12" cy="12" r="9"/><path d="M7.500 9.500c3-1 6.500-.7 9 .8M8 12.700c2.500-.8 5.300-.5 7.400.7M8.600 15.600c2-.5 4-.3 5.700.6"/>',
  EMAIL_ADDRESS: '<rect x="3" y="5" width="18" height="14" rx="2.500"/><path d="m4 7 8 6 8-6"/>',
  WEBSITE: '<circle cx="12" cy="12" r="9"/><path d="M3 12h18M12 3c3 3 3 15 0 18M12 3c-3 3-3 15 0 18"/>',
  PHONE: '<path d="M6 3h3l2 5-2.500 1.500a11 11 0 0 0 6 6L16 13l5 2v3c0 2-1 3-3 3A15 15 0 0 1 3 6c0-2 1-3 3-3z"/>',
};

export function iconOf(type: string): Markup {
  const icon = ICONS[type];
  if (!icon) return markup`${type.charAt(0)}`;
  return markup`<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">${new Markup(icon)}</svg>`;
}
