/*
 * Shows a card whose texts, action and tracking depend on how far the creator's shop application
 * has got. The stage comes from the fetched status, or from local state once the application page
 * has been opened from here. A press is tracked and then leads to the help page for a rejected
 * application, and to the application page otherwise. Both the dismissal and the local stage last
 * as long as the component stays mounted.
 */
import { useEffect, useState } from 'react';
import { CommerceStoreApplicationStatus } from '@/api/generated/enumerations';
import { appLinks } from '@/core/settings/appLinks';
import { EventTracking } from '@/eventTracking/EventTracking';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor, Button } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { InvitationCard } from '../shared/InvitationCard';
import { openShopApplication } from '../shared/openShopApplication';
import { useShopSettings } from '../shared/useShopSettings';

/**
 * clickType is the value that is tracked when the stage's action is pressed.
 */
type Stage = { title: TextKey; description: TextKey; action: TextKey; clickType: string };

const apply: Stage = {
  title: 'Shop:onboarding.applyToShops.title',
  description: 'Shop:tabTooltips.applyToShopsDescription',
  action: 'Shop:tabTooltips.applyToShopsTitle',
  clickType: 'apply',
};
const pending: Stage = {
  title: 'Shop:onboarding.applyToShops.pendingTitle',
  description: 'Shop:onboarding.applyToShops.pendingDescription',
  action: 'Shop:onboarding.applyToShops.pendingCta',
  clickType: 'back_to_apply',
};
const rejected: Stage = {
  title: 'Shop:onboarding.applyToShops.rejectedTitle',
  description: 'Shop:onboarding.applyToShops.rejectedDescription',
  action: 'Shop:onboarding.applyToShops.rejectedCta',
  clickType: 'learn_more',
};

/**
 * A status without an entry here falls back to apply. The entries must be the constants themselves
 * and not copies, because the component compares stages by identity.
 */
const stages: Readonly<Record<string, Stage>> = {
  [CommerceStoreApplicationStatus.Pending]: pending,
  [CommerceStoreApplicationStatus.Rejected]: rejected,
};

const trackClick = (clickType: string) => EventTracking.trackEvent('ShopApplicationBannerClicked', { clickType });

/** Invites the creator to apply for a shop, and follows the application. Closed, it returns when the tab opens again. */
export function ApplyToShopsCard() {
  const { t } = useTranslation();
  const { storeApplicationStatus } = useShopSettings();
  const [isVisible, setIsVisible] = useState(true);
  const [hasApplied, setHasApplied] = useState(false);
  // hasApplied wins over the fetched status, so the pending texts show right after the press, even
  // if the settings still hold the old status.
  const stage = hasApplied ? pending : (stages[storeApplicationStatus ?? ''] ?? apply);

  // Sent once per mount. Dismissing the card keeps the component mounted, so it adds no second
  // view.
  useEffect(() => {
    EventTracking.trackEvent('ShopApplicationBannerViewed', { createdAt: new Date().toUTCString() });
  }, []);

  function openPage() {
    trackClick(stage.clickType);
    // Returns before hasApplied is set: reading the help page is no application, and the card
    // stays at rejected.
    if (stage === rejected) return openHelp();
    // In the pending stage this changes nothing, and the press just opens the application again.
    setHasApplied(true);
    openShopApplication();
  }

  function dismiss() {
    setIsVisible(false);
    trackClick('dismiss');
  }

  // Has to come after the hooks, which React needs to run in the same order on each render.
  if (!isVisible) return null;
  return (
    <InvitationCard title={t(stage.title)} description={t(stage.description)} onClose={dismiss}>
      {stage === apply ? (
        <Button title={t(stage.action)} onPress={openPage} />
      ) : (
        <Anchor standalone onPress={openPage}>
          {t(stage.action)}
        </Anchor>
      )}
    </InvitationCard>
  );
}

const openHelp = () =>
  navigateTo(RootRoutes.Webview, {
    url: appLinks.CORVESSAP_AFFILIATE_LINKS_HOW_TO,
    title: 'Shop:tabTooltips.applyToShopsTitle',
    presentation: 'fullScreenModal',
  });
