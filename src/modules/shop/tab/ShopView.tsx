/*
 * Joins the state of the shop to the screen: useShop supplies the load, which the frame receives,
 * and the facts that choose between the tabs and the empty state. The requested tab lives in the
 * route's params, passes down to the navigator, and is cleared once shown or when the account
 * changes. A warning appears when the shop has items but nothing visible.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { accountChanged } from '@/core/session/events';
import { i18nInstance } from '@/i18n/language';
import { SectionFrame, Toast, type TabProps } from '@/modules/common';
import type { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useShopOnboarding } from '../onboarding/useShopOnboarding';
import { ShopEmptyState } from '../promotions/ShopEmptyState';
import { useCommerceBannerUserGroups } from '../shared/useCommerceBannerUserGroups';
import { useSocialIntegrations } from '../shared/useSocialIntegrations';
import { ShopTopTabNavigator } from './ShopTopTabNavigator';
import { useShop } from './useShop';

/** The Shop tab. */
export default function ShopView(tab: TabProps<typeof HomeTabRoutes.Shop>) {
  const { route, navigation } = tab;
  const styles = useThemedStyleSheet(themedStyles);
  const { load, hasStore, isNothingVisible, termsNeedAccept, isUnopened } = useShop();
  // A shop counts as unopened only after its items, products and settings have all loaded without
  // a failure, so missing data doesn't pass for a new shop.
  useShopOnboarding(tab, isUnopened);
  // Loaded early: the media picker then opens with its accounts, and the offer to switch links is in time.
  useSocialIntegrations();
  useCommerceBannerUserGroups();

  // An empty shop has no tabs and leaves it on the route, where the next account's shop would find it.
  useEffect(() => accountChanged.register(() => navigation.setParams({ tabToShow: undefined })), [navigation]);

  // Warns when the value turns true and not at each render. Showing a product and hiding it again
  // warns anew.
  useEffect(() => {
    if (isNothingVisible) warnThatNothingIsVisible();
  }, [isNothingVisible]);

  return (
    <View style={styles.screen}>
      <SectionFrame {...load}>
        {hasStore || !termsNeedAccept ? (
          <ShopTopTabNavigator
            hasStore={hasStore}
            tabToShow={route.params?.tabToShow}
            onTabShown={() => navigation.setParams({ tabToShow: undefined })}
          />
        ) : (
          <ShopEmptyState />
        )}
      </SectionFrame>
    </View>
  );
}

/**
 * Runs from an effect, so it takes the texts from the i18n instance, in the language of that
 * moment, and not from a hook.
 */
const warnThatNothingIsVisible = () =>
  Toast.show({
    type: 'warning',
    title: i18nInstance.t('Shop:product.noVisibleProducts.title'),
    message: i18nInstance.t('Shop:product.noVisibleProducts.description'),
  });

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
});
