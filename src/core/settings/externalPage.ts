import { buildSettings } from '@/platform/settings';
import { withoutScheme } from '../urls';
import { publicSite } from './publicSite';

const { LOCAL_SERVICE: local } = buildSettings;

/** The URL of a website to open. A build for the local service opens its stand-in for that page, never the real site. */
export const externalPage = (url: string): string => (local ? `${local}/pages/${withoutScheme(url)}` : url);

export const sitePage = (path: string): string => externalPage(`${publicSite}/${path}`);
export const helpCentre = sitePage('help');
