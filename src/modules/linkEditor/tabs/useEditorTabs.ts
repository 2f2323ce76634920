import { useState } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { LinkConfig, LinkType } from '@/modules/links/shared/constants';
import { ownTabOf } from '@/modules/links/shared/kinds/linkTypeConfig';
import { useLinkType } from '@/modules/links/shared/kinds/useLinkType';
import type { Link } from '@/modules/links/shared/Link';
import { hasSettings as definesSettings } from '@/modules/links/shared/linkApps/linkAppRules';
import { useTabs } from '@/modules/links/shared/tabs/useTabs';
import { useLinkEditorContext } from '../LinkEditorProvider';
import { displayedTab, initialTab, isLinkGateEnforcedOrSuggested } from './tabChoice';

/** The editor's tabs and the one that shows: the user's choice, until the link changes in a way that they should see. */
export function useEditorTabs(initialConfig: LinkConfig | undefined) {
  const { link, definition } = useLinkEditorContext();
  const type = useLinkType(link.url, link.type, link.modifiers);
  const hasSettings = definesSettings(definition.settings);
  const tabs = useTabs({ ...link, type }).filter((tab) => tab.isVisible && tab.config !== LinkConfig.notifySubscribers);

  const hasStrip = type !== LinkType.Header && type !== LinkType.Group;

  // Held although the link may not have it: a deep link can name any tab, and a late feature flag may still add it.
  const [chosen, setActiveConfig] = useState(initialConfig);
  const [ownTab, setOwnTab] = useState(() => initialTab({ type, url: link.url }));
  const [lastType, setLastType] = useState(type);
  if (type !== lastType) {
    setLastType(type);
    setOwnTab(ownTabOf(type));
    setActiveConfig(undefined);
  }
  useActiveConfigFromRulesChange(link.rules, setActiveConfig);

  const isArchived = link.status === LinkStatus.Archived;
  const hasChosen = hasStrip && tabs.some(({ config }) => config === chosen);
  const activeConfig = displayedTab(hasChosen ? chosen : ownTab, { tabs, isArchived, hasSettings });
  return { type, tabs, hasStrip, activeConfig, setActiveConfig };
}

/** Switches to the lock tab when the service marks the open link as sensitive. A mark that it had already doesn't. */
function useActiveConfigFromRulesChange(rules: Link['rules'], setActiveConfig: (config: LinkConfig) => void) {
  const isMarked = isLinkGateEnforcedOrSuggested(rules);
  const [wasMarked, setWasMarked] = useState(isMarked);
  if (isMarked === wasMarked) return;
  setWasMarked(isMarked);
  if (isMarked) setActiveConfig(LinkConfig.gatedLink);
}
