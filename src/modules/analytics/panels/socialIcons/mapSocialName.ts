import { toTitleCase } from '@/core/toTitleCase';
import { platformNames } from '../shares/platformNames';

/** "apple_music" becomes "Apple Music". */
export const mapSocialName = (key: string): string => platformNames.get(key) ?? toTitleCase(key);
