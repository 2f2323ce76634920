/*
 * Maps a shop onboarding badge to the translation keys of a tooltip and to a banner name, which is
 * plain English text. `tooltipTexts` looks at `canApply` first: if it is true, `CLAIM_SHOP` still
 * yields the texts of `APPLY_TO_SHOPS`. Otherwise the badge alone decides.
 */
import type { CommerceOnboardingTabBadge } from '@/api/generated/enumerations';
import type { TextKey } from '@/i18n/TextKey';

type TooltipTexts = { title: TextKey; description: TextKey; bannerName: string };

const applyToShops: TooltipTexts = {
  title: 'Shop:tabTooltips.applyToShopsTitle',
  description: 'Shop:tabTooltips.applyToShopsDescription',
  bannerName: 'Apply to Shops',
};

/**
 * The wide key type lets the lookup take a missing or unknown badge, while `satisfies` stops
 * compilation when a badge of the enumeration has no entry.
 */
const textsByBadge: Partial<Record<string, TooltipTexts>> = {
  SHOP_READY: {
    title: 'Shop:tabTooltips.shopIsReadyTitle',
    description: 'Shop:tabTooltips.shopIsReadyDescription',
    bannerName: 'Your Shop is ready',
  },
  APPLY_TO_SHOPS: applyToShops,
  CREATE_YOUR_SHOP: {
    title: 'Shop:tabTooltips.buildYourShopTitle',
    description: 'Shop:tabTooltips.buildYourShopDescription',
    bannerName: 'Build your Shop',
  },
  CLAIM_SHOP: {
    title: 'Shop:tabTooltips.claimYourShopTitle',
    description: 'Shop:tabTooltips.claimYourShopDescription',
    bannerName: 'Claim your Shop',
  },
} satisfies Record<CommerceOnboardingTabBadge, TooltipTexts>;

/** The texts for the next step in setting up a shop. Undefined without a badge, or for an unknown one. */
export const tooltipTexts = (
  badge: CommerceOnboardingTabBadge | null | undefined,
  canApply: boolean | undefined,
): TooltipTexts | undefined => (canApply ? applyToShops : textsByBadge[badge ?? '']);
