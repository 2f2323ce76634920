/*
 * Supplies the icon for a platform as inline SVG. The platform's type is looked up in a table of
 * inner shapes, and a type without an entry gets a circle with a letter. Either way the shapes go
 * into one shared svg element, which sets size, colour and line style for them all. A new drawing
 * therefore needs only its shapes, laid out on a 24 by 24 grid.
 */
import { markup, Markup } from '../../pages/markup.ts';

/**
 * Kept apart from the table because two types, WHATSAPP and WHATSAPP_CHANNEL, share this drawing.
 * A change here alters both.
 */
const whatsApp =
  '<path d="m3.500 20.500 1.300-4.300a8.500 8.500 0 1 1 3.200 3.100z"/><path d="M9 8.500c0 4 3 6.500 6.500 6.500l.5-2-2-1-1 1c-1-.5-1.800-1.300-2.200-2.300l1-1-1-2z"/>';

/**
 * For solid shapes. The surrounding svg sets no fill and a coloured stroke, so the path has to
 * reverse both itself. It takes a path's data, not a whole element as the other entries do.
 */
const filled = (path: string) => `<path d="${path}" fill="currentColor" stroke="none"/>`;

/** Simple 24 by 24 drawings. A platform without one shows its first letter. */
const ICONS: Record<string, string> = {
  AMAZON: '<path d="M5 8h14l1 12H4zM9 11V7a3 3 0 0 1 6 0v4"/>',
  ANDROID_PLAY_STORE: '<path d="M6 4v16l14-8zM6 4l9 11M6 20l9-11"/>',
  APPLE_APP_STORE: '<circle cx="12" cy="12" r="9"/><path d="m8 16 4.500-8.500L16.500 16M7.500 13.500h9"/>',
  APPLE_MUSIC:
    '<path d="M9 17V6l10-2v11"/><circle cx="6.500" cy="17" r="2.500"/><circle cx="16.500" cy="15" r="2.500"/>',
  APPLE_PODCAST:
    '<path d="M7 17a8 8 0 1 1 10 0M9.500 13.500a4 4 0 1 1 5 0"/><circle cx="12" cy="10.500" r=".8"/><path d="m11 15 .5 5h1l.5-5z"/>',
  BANDCAMP: filled('M8 6h13l-5 12H3z'),
  BLUESKY: filled(
    'M12 11C10 7 6 4 3.500 4 2 8 3 13 7.500 13.500 5 14 5.500 18 8.500 19c2 .5 3-2 3.500-4 .5 2 1.500 4.500 3.500 4 3-1 3.500-5 1-5.500C21 13 22 8 20.500 4 18 4 14 7 12 11z',
  ),
  DISCORD:
    '<path d="M8.500 6C6.500 6.300 5 7 5 7c-1.500 3-2 6-2 9 1.500 1.500 3 2 4.500 2.500l1-2M15.500 6c2 .3 3.500 1 3.500 1 1.500 3 2 6 2 9-1.500 1.500-3 2-4.500 2.500l-1-2M8 6.800c2.500-.8 5.500-.8 8 0M7.500 16c3 1.300 6 1.300 9 0"/><circle cx="9" cy="12" r=".9"/><circle cx="15" cy="12" r=".9"/>',
  EMAIL_ADDRESS: '<rect x="3" y="5" width="18" height="14" rx="2.500"/><path d="m4 7 8 6 8-6"/>',
  FACEBOOK: '<circle cx="12" cy="12" r="9"/><path d="M12.500 21v-9.500c0-2 1-3 3-3M9.500 13h5.500"/>',
  INSTAGRAM:
    '<rect x="3" y="3" width="18" height="18" rx="5"/><circle cx="12" cy="12" r="4"/><circle cx="17" cy="7" r=".6"/>',
  LINKEDIN:
    '<rect x="3" y="3" width="18" height="18" rx="3"/><path d="M7.500 10.500v6M7.500 7.500v.1M11.500 16.500v-6M11.500 13c0-3.500 5-3.500 5 0v3.500"/>',
  PATREON: '<circle cx="14.500" cy="10" r="5.500"/><path d="M5 4.500v15"/>',
  PAYMENT:
    '<rect x="3" y="6" width="18" height="12" rx="2.500"/><circle cx="12" cy="12" r="2.500"/><path d="M6.500 12v.1M17.500 12v.1"/>',
  PHONE: '<path d="M6 3h3l2 5-2.500 1.500a11 11 0 0 0 6 6L16 13l5 2v3c0 2-1 3-3 3A15 15 0 0 1 3 6c0-2 1-3 3-3z"/>',
  PINTEREST:
    '<circle cx="12" cy="12" r="9"/><path d="m10 19 2-8.500M9 13c-2.500-5.500 6.500-7.500 6.500-2.500 0 4-3.500 4.500-4.300 2.700"/>',
  SIGNAL: '<path d="M4 20l1-4a8.500 8.500 0 1 1 3.500 3.200z" stroke-dasharray="4 2.600"/>',
  SNAPCHAT:
    '<path d="M12 3c3 0 4.500 2 4.500 4.500V10l2-.3c.3 1.300-1 1.800-1.700 2.300.7 2 2 3 3.700 3.500-.3 1.200-1.500 1.300-2.500 1.500-.3 1-.7 1.300-2.500 1-1.500 1-2 2-3.500 2s-2-1-3.500-2c-1.800.3-2.200 0-2.500-1-1-.2-2.200-.3-2.500-1.500C5.200 15 6.500 14 7.200 12c-.7-.5-2-1-1.700-2.300l2 .3V7.500C7.500 5 9 3 12 3z"/>',
  SOUNDCLOUD: '<path d="M3 14v2M6 12v5M9 9v8M12 7.500V17h6.500a3 3 0 0 0 .3-6C18.500 7.500 15 6 12 7.500z"/>',
  SPOTIFY:
    '<circle cx="12" cy="12" r="9"/><path d="M7.500 9.500c3-1 6.500-.7 9 .8M8 12.700c2.500-.8 5.300-.5 7.400.7M8.600 15.600c2-.5 4-.3 5.700.6"/>',
  SUBSTACK: '<path d="M5 4.500h14M5 8.500h14M5 12.500h14V20l-7-4-7 4z"/>',
  TELEGRAM: '<path d="M3 11.500 21 4l-3 16-7-5zM11 15 21 4M11 15v5l3-2.800"/>',
  THREADS:
    '<path d="M18 8.500C17 5 14.800 3.500 12 3.500 7.500 3.500 5 7 5 12s2.500 8.500 7 8.500c3.500 0 6.500-2 6.500-5 0-5-9-5.500-9.500-1.500-.3 3.500 6.500 3.500 6.500-2 0-3.500-4-4-5.500-2"/>',
  TIKTOK: '<path d="M13 4v11.500a3.500 3.500 0 1 1-3.500-3.500M13 4c.4 3 2.300 4.600 5 4.800"/>',
  TWITCH: '<path d="M5 3.500h15V14l-4 4h-4l-3 3v-3H4V7zM11 8v4M15.500 8v4"/>',
  WEBSITE: '<circle cx="12" cy="12" r="9"/><path d="M3 12h18M12 3c3 3 3 15 0 18M12 3c-3 3-3 15 0 18"/>',
  WHATSAPP: whatsApp,
  WHATSAPP_CHANNEL: whatsApp,
  X: '<path d="m4 4 12 16h4L8 4zM4.500 20l6-6.800M13.700 10l5.500-6"/>',
  YOUTUBE: '<rect x="2.500" y="5" width="19" height="14" rx="4"/><path d="m10 9 5 3-5 3z"/>',
};

/**
 * The text sits around x = 12 through its anchor, while y = 16 is its baseline, which puts a
 * capital near the circle's middle. It needs its own fill and no stroke, or the letter would be
 * drawn as an outline. Types that begin with the same letter look the same here. The font size
 * comes from the style sheet's rule for text inside .icons.
 */
const initial = (type: string) =>
  `<circle cx="12" cy="12" r="9"/><text x="12" y="16" text-anchor="middle" fill="currentColor" stroke="none">${type.charAt(0)}</text>`;

/**
 * The drawing follows the text colour around it through currentColor. Round line caps matter to
 * some shapes: LINKEDIN and PAYMENT draw their dots as lines only 0.1 long, which the caps turn
 * into circles 1.7 wide. As the icon is hidden from assistive technology, the element that holds
 * it has to carry the name. The table holds plain strings, so the chosen one is wrapped in Markup
 * before it enters the template.
 */
export const iconOf = (type: string): Markup =>
  markup`<svg width="26" height="26" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.700" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">${new Markup(ICONS[type] ?? initial(type))}</svg>`;
