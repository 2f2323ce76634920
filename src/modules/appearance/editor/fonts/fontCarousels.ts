import type { AppearanceOptionGroup } from '../../shared/appearanceOptions';
import { fontPreviews } from '../../shared/fontPreviews';

/** The service's groups of fonts, in the order in which they show. Others don't. */
const groups = [
  { group: 'Classic', label: 'Profile:fontsStage.fontTypes.classic' },
  { group: 'Modern', label: 'Profile:fontsStage.fontTypes.modern' },
  { group: 'Unique', label: 'Profile:fontsStage.fontTypes.unique' },
] as const;

/** The fonts to choose from. Those without a preview aren't offered. */
export const toFontCarousels = (fonts: readonly AppearanceOptionGroup[]) =>
  groups.flatMap((entry) => {
    const options = fonts.find(({ title }) => title === entry.group)?.options.filter(({ id }) => id in fontPreviews);
    return options?.length ? [{ ...entry, options }] : [];
  });
