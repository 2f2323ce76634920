/*
 * Turns the lists of the options query into the shapes that the pickers show. A list that is null
 * becomes an empty one, a missing title becomes an empty string, and a null picture URL becomes
 * undefined, so callers handle no nulls.
 */
import type { AppearanceOptionsQuery } from '@/api/generated/types';

/** `id` is the value that the account stores. */
export type AppearanceOptionItem = { id: string; title: string; imageUrl?: string };
export type ThemeOption = AppearanceOptionItem & { backgroundUrl?: string };
export type AppearanceOptionGroup = { title: string; options: readonly AppearanceOptionItem[] };

type Options = NonNullable<AppearanceOptionsQuery['appearanceOptions']>;

export const toThemes = ({ themes }: Options): readonly ThemeOption[] =>
  (themes ?? []).map(({ id, title, assetUrl, backgroundAssetUrl }) => ({
    id,
    title: title ?? '',
    imageUrl: assetUrl ?? undefined,
    backgroundUrl: backgroundAssetUrl ?? undefined,
  }));

/** Videos can be set on the web only. */
export const toBackgrounds = ({ backgrounds }: Options): readonly AppearanceOptionItem[] =>
  (backgrounds ?? [])
    .filter(({ id }) => id !== 'video')
    .map(({ id, title, assetUrl }) => ({ id, title: title ?? '', imageUrl: assetUrl ?? undefined }));

/** Groups and their fonts are in the service's order. */
export function toFontGroups({ fonts }: Options): readonly AppearanceOptionGroup[] {
  // A map keeps the order in which its keys were first set. Fonts A, B and C in groups Serif, Sans
  // and Serif give Serif with A and C, then Sans with B.
  const groups = new Map<string, AppearanceOptionItem[]>();
  for (const { id, title, group } of fonts ?? []) {
    // Fonts without a group share one whose title is empty.
    const name = group ?? '';
    groups.set(name, [...(groups.get(name) ?? []), { id, title: title ?? '' }]);
  }
  return Array.from(groups, ([title, options]) => ({ title, options }));
}
