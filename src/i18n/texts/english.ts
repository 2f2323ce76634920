import { addresses } from './addresses';
import { streamingServices } from './streamingServices';
import { untranslated } from './untranslated';
import { shell } from './en/shell';
import { links } from './en/links';
import { linkEditor } from './en/linkEditor';
import { linkPanels } from './en/linkPanels';
import { profile } from './en/profile';
import { analytics } from './en/analytics';
import { sharing } from './en/sharing';
import { shop } from './en/shop';
import { settings } from './en/settings';

export const english = {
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
} as const;
