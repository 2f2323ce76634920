/*
 * Pairs link type ids with a glyph and its colours. The explicit type argument of Object.entries
 * makes the compiler check each entry against the union, so a misspelt icon name fails to compile.
 * Keys must equal the linkTypeId exactly, in case and hyphens: both 'tip-jar' and 'nftGallery' are
 * used. Entries set a color where the glyph shouldn't be white, as with black on Snapchat's
 * yellow. Because it is a Map and not a plain object, an id such as 'constructor' finds nothing
 * rather than an inherited member.
 */
import type { IconName } from '@/modules/common';
import { Colors } from '@/theme/Colors';

/** A glyph on a coloured square: a company's logo, or one of the app's icons. The glyph is white unless specified. */
export type LinkAppIcon = ({ brand: string } | { icon: IconName }) & { background: string; color?: string };

/** Link apps that aren't listed load their icon from the definitions host. */
export const linkAppIconsById: ReadonlyMap<string, LinkAppIcon> = new Map(
  Object.entries<LinkAppIcon>({
    audiomack: { icon: 'music', background: '#FFA200', color: Colors.Black },
    bandsintown: { icon: 'calendar', background: '#00A3A0' },
    cameo: { icon: 'star', background: Colors.Purple },
    clubhouse: { icon: 'microphone', background: '#FFE450', color: Colors.Black },
    community: { icon: 'send', background: Colors.Black },
    'contact-details': { icon: 'contact', background: Colors.Dahlia, color: Colors.Lavender },
    'contact-form': { icon: 'form', background: Colors.Yellow, color: Colors.Black },
    document: { icon: 'file', background: Colors.Hydrangea },
    facebook: { brand: 'facebook', background: '#0866FF' },
    gleam: { icon: 'sparkles', background: Colors.Poppy },
    'go-fund-me': { icon: 'heart', background: '#02A95C' },
    header: { icon: 'text', background: Colors.Slate },
    music: { icon: 'music', background: Colors.Rose },
    nftGallery: { icon: 'image', background: Colors.DarkBlue },
    opensea: { icon: 'globe', background: '#2081E2' },
    pinterest: { brand: 'pinterest', background: '#BD081C' },
    podcasts: { icon: 'microphone', background: Colors.LightPrimary },
    reddit: { brand: 'reddit', background: '#FF4500' },
    requests: { icon: 'banknote', background: Colors.Forest, color: Colors.Chartreuse },
    snapchat: { brand: 'snapchat', background: '#FFFC00', color: Colors.Black },
    soundcloud: { brand: 'soundcloud', background: '#FF5500' },
    spotify: { brand: 'spotify', background: Colors.Black, color: '#1DB954' },
    spring: { icon: 'shirt', background: Colors.Sky },
    store: { icon: 'shop', background: Colors.Chartreuse, color: Colors.Forest },
    tiktok: { brand: 'tiktok', background: Colors.Black },
    'tip-jar': { icon: 'heart', background: Colors.Lavender, color: Colors.Currant },
    twitch: { brand: 'twitch', background: '#9146FF' },
    typeform: { icon: 'list', background: Colors.BgBlack },
    video: { icon: 'video', background: Colors.LightPrimary },
    vimeo: { brand: 'vimeo', background: '#1AB7EA' },
    x: { brand: 'x', background: Colors.Black },
    youtube: { brand: 'youtube', background: '#FF0000' },
  }),
);

/**
 * This icon stands outside the map: looking up an unlisted id gives undefined, and whoever does
 * the lookup has to choose this one explicitly. It sets no color, so the puzzle glyph is white.
 */
export const defaultLinkAppIcon: LinkAppIcon = { icon: 'puzzle', background: Colors.Slate };
