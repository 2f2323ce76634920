import { LinkConfig, type LinkType } from '@/modules/links/shared/constants';
import { ownTabOf } from '@/modules/links/shared/kinds/linkTypeConfig';
import type { LinkMember } from '@/modules/links/shared/Link';
import type { LinkEditorTab } from '@/modules/links/shared/tabs/tabRules';

/** The tab that the editor opens on if the route names none. Undefined means the first of the strip. */
export function initialTab(link: { type: LinkType | null; url: string | null }) {
  const ownTab = ownTabOf(link.type);
  const hasNothingToSet = ownTab === LinkConfig.musicLink || ownTab === LinkConfig.videoLink;
  return !link.url && hasNothingToSet ? LinkConfig.thumbnail : ownTab;
}

type TabState = { tabs: readonly LinkEditorTab[]; isArchived: boolean; hasSettings: boolean };

/** The tab whose panel shows. It needn't be in the strip: a collection has a panel and no tabs. */
export function displayedTab(
  held: LinkConfig | undefined,
  { tabs, isArchived, hasSettings }: TabState,
): LinkConfig | undefined {
  if (isArchived || !held) return tabs[0]?.config;
  return held === LinkConfig.extension && !hasSettings ? LinkConfig.thumbnail : held;
}

export function isLinkGateEnforcedOrSuggested(rules: LinkMember['rules'] | undefined): boolean {
  const mark = rules?.gate?.sensitiveContent;
  return Boolean(mark?.enforced || mark?.suggested);
}
