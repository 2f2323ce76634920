/*
 * Shows an invitation card in one of two variants, chosen by a feature flag: set up the shop, or
 * apply for one. Whether it appears depends on a stored hint, on whether the creator can apply,
 * and on the answer given since the card was mounted. Pressing the button or closing the card
 * records the answer and dismisses the hint.
 */
import { useState } from 'react';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { hints } from '@/modules/shop/shared/hints';
import { InvitationCard } from '@/modules/shop/shared/InvitationCard';
import { openShopApplication } from '@/modules/shop/shared/openShopApplication';
import { useCanApplyToShops } from '@/modules/shop/shared/useCanApplyToShops';
import { useHint } from '@/modules/shop/shared/useHint';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';

/** Invites the creator to earn more: by setting up the shop, or by applying for one. */
export function AffiliateApplicationCard() {
  const { t } = useTranslation();
  const hasStore = useFlag('mobile_store_enabled');
  const { hint, title, description, action, open } = hasStore ? setUp : apply;
  const { isVisible: isNew, dismiss } = useHint(hint);
  // Whoever can't apply yet is invited again on every visit.
  const canApply = useCanApplyToShops();
  // Compared with false, so that an undefined result doesn't bring a dismissed invitation back.
  const isRepeated = !hasStore && canApply === false;
  // Takes precedence over the hint. "closed" hides the card even where the invitation is repeated,
  // and "accepted" keeps it although the hint has been dismissed. It is local state, so a new
  // mount starts without an answer.
  const [answer, setAnswer] = useState<'accepted' | 'closed'>();

  function respond(given: 'accepted' | 'closed') {
    setAnswer(given);
    dismiss();
  }

  // Once accepted, it stays for this visit.
  const isVisible = answer ? answer === 'accepted' : isNew || isRepeated;
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!isVisible) return null;
  return (
    <InvitationCard title={t(title)} description={t(description)} onClose={() => respond('closed')}>
      <Button
        title={t(action)}
        onPress={() => {
          respond('accepted');
          open();
        }}
      />
    </InvitationCard>
  );
}

const setUp = {
  hint: hints.walletSetUpInvitation,
  title: 'Shop:walletTooltips.earnMoreShopTitle',
  description: 'Shop:walletTooltips.earnMoreShopDescription',
  action: 'Shop:walletTooltips.earnMoreShopCta',
  open: () => navigateTo(HomeTabRoutes.Shop, { tabToShow: 'edit' }),
} as const;

const apply = {
  hint: hints.walletApplyInvitation,
  title: 'Shop:walletTooltips.earnMoreAffiliateTitle',
  description: 'Shop:walletTooltips.earnMoreAffiliateDescription',
  action: 'Shop:walletTooltips.earnMoreCta',
  open: openShopApplication,
} as const;
