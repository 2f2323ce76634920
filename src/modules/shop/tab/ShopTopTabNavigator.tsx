/*
 * Keeps the selected view of the shop and draws it under the strip of tabs. A press selects a tab
 * and is tracked, while a tab requested through tabToShow is selected without an event. Each
 * request is then handed back through onTabShown, so that the parent can clear it and the same id
 * can arrive again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useFlag } from '@/core/flags/useFlag';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { TopTabNavigation } from '../TopTabNavigation';
import { shopTabs, type ShopTab } from './shopTabs';

type Props = {
  hasStore: boolean;
  /** The id of the tab that a link leads to. It may arrive at any time, and more than once. */
  tabToShow: string | undefined;
  onTabShown: () => void;
};

/** The views of the Shop tab. */
export function ShopTopTabNavigator({ hasStore, tabToShow, onTabShown }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const hasCatalogue = useFlag('mobile_store_enabled');
  const tabs = shopTabs.filter(({ needsCatalogue }) => hasCatalogue || !needsCatalogue);
  // An id that is unknown or filtered out gives the first tab: 'explore' without the catalogue
  // opens 'editor'.
  const findTab = () => tabs.find(({ id }) => id === tabToShow) ?? shopTabs[0];
  const [selectedTab, setSelectedTab] = useState(findTab);

  // As an effect event it sees the tabs and the callback of the latest render, so a new onTabShown
  // doesn't run the effect again.
  const showRequestedTab = useEffectEvent(() => {
    setSelectedTab(findTab());
    onTabShown();
  });
  useEffect(() => {
    // Clearing a request runs the effect once more, with undefined. Without this check, that would
    // select the first tab again.
    if (tabToShow !== undefined) showRequestedTab();
  }, [tabToShow]);

  function select(tab: ShopTab) {
    const title = t(tab.label);
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'tabButton',
      interactionFeatures: { title, screen: HomeTabRoutes.Shop, eventTitle: `${title}TabPressed` },
    });
    setSelectedTab(tab);
  }

  return (
    <>
      <TopTabNavigation tabs={tabs} selectedTab={selectedTab} onPress={select} containerStyle={styles.strip} />
      <selectedTab.component hasStore={hasStore} />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  strip: { paddingHorizontal: Spacing.MD, borderBottomWidth: 1, borderColor: ThemedColors.border },
});
