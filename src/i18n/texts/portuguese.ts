import { addresses } from './addresses';
import { streamingServices } from './streamingServices';
import { untranslated } from './untranslated';
import type { english } from './english';
import type { Translation } from './Translation';
import { shell } from './pt/shell';
import { links } from './pt/links';
import { linkEditor } from './pt/linkEditor';
import { linkPanels } from './pt/linkPanels';
import { profile } from './pt/profile';
import { analytics } from './pt/analytics';
import { sharing } from './pt/sharing';
import { shop } from './pt/shop';
import { settings } from './pt/settings';

export const portuguese: Translation<typeof english> = {
  ...addresses,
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
