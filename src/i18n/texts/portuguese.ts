/*
 * Builds the Portuguese counterpart of `english` from the translated areas plus the same three
 * shared groups. It takes only the type of `english`, so loading Portuguese doesn't pull in the
 * English texts through this import.
 */
import type { english } from './english';
import { analytics } from './pt/analytics';
import { linkEditor } from './pt/linkEditor';
import { linkPanels } from './pt/linkPanels';
import { links } from './pt/links';
import { profile } from './pt/profile';
import { settings } from './pt/settings';
import { sharing } from './pt/sharing';
import { shell } from './pt/shell';
import { shop } from './pt/shop';
import { streamingServices } from './streamingServices';
import type { Translation } from './Translation';
import { untranslated } from './untranslated';
import { urls } from './urls';

/**
 * The annotation makes a key missing from every group a compile error. A surplus key goes
 * unnoticed here, since TypeScript doesn't check spreads for extra properties. Keep the order as
 * in `english`, so that a duplicate key would resolve the same way.
 */
export const portuguese: Translation<typeof english> = {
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
};
