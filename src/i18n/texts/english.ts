/*
 * Merges the English texts of each area with three groups that Portuguese shares into one flat
 * object. `changeLanguage` loads it on demand through a dynamic import, and its type sets the keys
 * that `portuguese` must have.
 */
import { analytics } from './en/analytics';
import { linkEditor } from './en/linkEditor';
import { linkPanels } from './en/linkPanels';
import { links } from './en/links';
import { profile } from './en/profile';
import { settings } from './en/settings';
import { sharing } from './en/sharing';
import { shell } from './en/shell';
import { shop } from './en/shop';
import { streamingServices } from './streamingServices';
import { untranslated } from './untranslated';
import { urls } from './urls';

/**
 * If two groups define the same key, the later spread silently wins, so keys must be unique across
 * groups. `as const` keeps the lengths of lists in the type, which `Translation` relies on.
 */
export const english = {
  ...urls,
  ...streamingServices,
  ...untranslated,
  ...shell,
  ...links,
  ...linkEditor,
  ...linkPanels,
  ...profile,
  ...analytics,
  ...sharing,
  ...shop,
  ...settings,
} as const;
