import type { CommerceOnboardingTabBadge } from '@/api/generated/enumerations';
import type { TextKey } from '@/i18n/TextKey';

type HintTexts = { title: TextKey; bannerName: string };

const applyToShops: HintTexts = { title: 'Shop:tabTooltips.applyToShopsTitle', bannerName: 'Apply to Shops' };

const textsByBadge: Partial<Record<string, HintTexts>> = {
  SHOP_READY: { title: 'Shop:tabTooltips.shopIsReadyTitle', bannerName: 'Your Shop is ready' },
  APPLY_TO_SHOPS: applyToShops,
  CREATE_YOUR_SHOP: { title: 'Shop:tabTooltips.buildYourShopTitle', bannerName: 'Build your Shop' },
  CLAIM_SHOP: { title: 'Shop:tabTooltips.claimYourShopTitle', bannerName: 'Claim your Shop' },
} satisfies Record<CommerceOnboardingTabBadge, HintTexts>;

/** The next step in setting up a shop, and its name in events. Undefined without a badge, or for an unknown one. */
export const hintTexts = (
  badge: CommerceOnboardingTabBadge | null | undefined,
  canApply: boolean | undefined,
): HintTexts | undefined => (canApply ? applyToShops : textsByBadge[badge ?? '']);
