/*
 * Stacks the parts above the storefront's items, most of which appear only under a condition.
 * Flags, settings and the creator's eligibility are read here, while the posts and the presence of
 * hidden products come from `ShopItems`. The list's heading is there in every case. What concerns
 * the products, the Amazon notice and the import picture, stands below it.
 */
import { Text, View } from 'react-native';
import type { PostFragment } from '@/api/generated/types';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { usePressHoldOnResize } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { isImportingProducts } from '../conciergeState';
import { PostsContainer } from '../posts/PostsContainer';
import { ApplyToShopsCard } from '../promotions/ApplyToShopsCard';
import { PublishingPrompts } from '../publishing/PublishingPrompts';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { useCanApplyToShops } from '../shared/useCanApplyToShops';
import { useShopSettings } from '../shared/useShopSettings';
import { AmazonNotice } from './AmazonNotice';

/**
 * `hasHiddenProducts` is true only if Amazon products are hidden and the list holds at least one.
 * The notice can still be absent then, once it has been dismissed.
 */
type Props = { posts: readonly PostFragment[]; hasHiddenProducts: boolean };

/** What stands above the items of the storefront. */
export function ShopItemsHeader({ posts, hasHiddenProducts }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Without this flag the posts are left out, even if `posts` has some.
  const hasPosts = useFlag('mobile_store_enabled');
  const { conciergeShopState } = useShopSettings();
  const canApply = useCanApplyToShops();
  // Some of it comes late.
  const onLayout = usePressHoldOnResize();
  // A part that renders nothing takes no `gap` either, so the spacing stays even whichever parts
  // are missing.
  return (
    <View onLayout={onLayout} style={styles.header}>
      {canApply && <ApplyToShopsCard />}
      <PublishingPrompts />
      {hasPosts && <PostsContainer posts={posts} />}
      <Text role="heading" style={styles.title}>
        {t('Shop:myShop.products')}
      </Text>
      {hasHiddenProducts && <AmazonNotice />}
      {isImportingProducts(conciergeShopState) && (
        <View style={styles.importing}>
          <View style={styles.picture}>
            <ShopIllustration name="importingProducts" />
          </View>
          <Text style={styles.importingText}>{t('Shop:myShop.importingProducts')}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The header sets no side spacing itself: the title and the import block bring their own, as
 * `AmazonNotice` does. The picture is a square of 55% of its container's width, so 300 points give
 * 165 by 165.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { gap: Spacing.SM, paddingTop: Spacing.SM, paddingBottom: Spacing.SM },
  title: { ...ThemedFonts.SubH1, marginTop: Spacing.SM, marginHorizontal: Spacing.MD },
  importing: { alignItems: 'center', gap: Spacing.MD, padding: Spacing.MD },
  picture: { width: '55%', aspectRatio: 1 },
  importingText: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, textAlign: 'center' },
});
