/*
 * Prepares a definition's elements for the form and derives a new link's first values from them.
 * Conversion has to come first: it renames link behavior elements to "embedOption", and the
 * defaults are saved under the ids they find.
 */
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { LinkLabelEmbedOptionMap, SettingsElementInput } from './constants';
import type { LinkAppData, LinkAppSettingsElement } from './LinkAppSettings';

/** Turns each "linkBehavior" element into a choice of embed options, saved under "embedOption". */
export const convertElements = (elements: readonly LinkAppSettingsElement[] = []): LinkAppSettingsElement[] =>
  elements.map((element) =>
    element.inputType === SettingsElementInput.linkBehavior ? toEmbedOptionElement(element) : element,
  );

/**
 * With the labels embedLabel and linkOffLabel and no default, the first key is taken, which gives
 * EmbedEverything.
 */
function toEmbedOptionElement(element: LinkAppSettingsElement): LinkAppSettingsElement {
  const labels = Object.entries(element.linkBehaviorLabels ?? {});
  // An empty default also falls through to the first label.
  const defaultKey = element.defaultValue || labels[0]?.[0];
  return {
    ...element,
    id: 'embedOption',
    inputType: SettingsElementInput.embedOption,
    options: labels.flatMap(([key, label]) => {
      const value = LinkLabelEmbedOptionMap.get(key);
      // A key outside the map yields an empty array, which flatMap drops, so the choice
      // disappears.
      return value ? [{ value, label: label || '' }] : [];
    }),
    defaultValue: LinkLabelEmbedOptionMap.get(defaultKey) ?? LinkEmbedOptions.EmbedEverything,
  };
}

/** False, 0 and the empty string count as no default. */
export const getExtensionLinkDefaultValues = (elements: readonly LinkAppSettingsElement[]): LinkAppData =>
  Object.fromEntries(elements.flatMap(({ id, defaultValue }) => (defaultValue ? [[id, defaultValue]] : [])));
