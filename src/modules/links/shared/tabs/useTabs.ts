/*
 * Gathers what the tab rules need from flags, the user and the stores, and hands it to buildTabs
 * together with the link's own fields. useTabsInUse first looks up by the link's id whether a
 * notification was sent, then keeps only the tabs that are both visible and enabled.
 */
import { useMemo } from 'react';
import { useFlag } from '@/core/flags/useFlag';
import { useUserContext } from '@/services/user/UserContext';
import { useLinkAppSettingsStore } from '../linkApps/LinkAppSettingsStore';
import { useLinkStore } from '../store/LinkStore';
import { buildTabs, linkTypeIdOf, type LinkEditorTab, type TabbedLink } from './tabRules';

/** A link's editor tabs, memoized. */
export function useTabs({
  type,
  url,
  status,
  context,
  rules,
  modifiers,
  hasLinkSentNotification = false,
}: TabbedLink): LinkEditorTab[] {
  const hasLayouts = useFlag('enable_visual_link_previews');
  const hasTiktokProfiles = useFlag('feature_tiktok_profile_mobile');
  const hasInstagramProfiles = useFlag('feature_instagram_link_app_mobile');
  const { hasSubscriberNotificationsFeatureAccess: canNotifySubscribers } = useUserContext();
  const linkTypeId = linkTypeIdOf({ type, context });
  // Links that aren't link apps have no id here, so nothing is looked up for them.
  const linkApp = useLinkAppSettingsStore(({ getSettings }) => (linkTypeId ? getSettings(linkTypeId) : undefined));

  // Depends on the single fields, not on the link object, so useTabsInUse can pass a fresh spread
  // on each render without the tabs being built again.
  return useMemo(
    () =>
      buildTabs(
        { type, url, status, context, rules, modifiers, hasLinkSentNotification },
        { hasLayouts, hasTiktokProfiles, hasInstagramProfiles, canNotifySubscribers, linkApp },
      ),
    [
      type,
      url,
      status,
      context,
      rules,
      modifiers,
      hasLinkSentNotification,
      hasLayouts,
      hasTiktokProfiles,
      hasInstagramProfiles,
      canNotifySubscribers,
      linkApp,
    ],
  );
}

/** The tabs of the features that a link uses. */
export function useTabsInUse(link: TabbedLink & { id: number }): LinkEditorTab[] {
  const hasLinkSentNotification = useLinkStore((store) => store.getHasLinkSentNotification(link.id));
  // Filtered outside the memo, so this array is a new one on each render.
  return useTabs({ ...link, hasLinkSentNotification }).filter((tab) => tab.isVisible && tab.isEnabled);
}
