/*
 * Shows the retailers in a grid of three columns and lets the creator go on once at least one is
 * picked. The picks aren't held here: the tiles write them to the account store, and this step
 * reads the ids back to enable its button and to report them. Retailers come in pages, with one
 * load state for the empty grid and another for the page that follows.
 */
import { StyleSheet, View } from 'react-native';
import type { VendorFragment } from '@/api/generated/types';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ListFrame, ScreenFooter, SectionFrame, SkeletonLoader } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAllCommerceVendors } from '../catalogue/useAllCommerceVendors';
import { GuidedBuilderFooter, type BuilderStepProps } from './GuidedBuilderFooter';
import { GuidedBuilderTitle } from './GuidedBuilderTitle';
import { useOnboardingVendorSelectionStore } from './OnboardingVendorSelectionStore';
import { VendorLogo } from './VendorLogo';

/**
 * Sets both the page size and the number of placeholders, so the skeleton takes the 4 rows of 3
 * that a full first page does.
 */
const PAGE_SIZE = 12;

/** The creator picks the retailers whose products come next. */
export function OnboardingBrandSelector({ onNext, progress }: BuilderStepProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { vendors = noVendors, load, nextPage } = useAllCommerceVendors(PAGE_SIZE);
  const vendorIds = useOnboardingVendorSelectionStore((state) => state.vendorIds);

  // Sends the ids in the order of picking. The button is disabled while there are none, so the
  // reported list has at least one.
  function finish() {
    EventTracking.trackEvent('GuidedShopBuildingSelectionMade', { screenName: 'Brands', selectionList: vendorIds });
    onNext();
  }

  // An empty list shows either the skeleton or the frame with the state of the first load. The
  // next page's frame waits for the first retailers, so the two frames don't appear together.
  return (
    <View style={styles.step}>
      <ListFrame
        data={vendors}
        keyExtractor={({ id }) => id}
        numColumns={3}
        renderItem={renderLogo}
        ListHeaderComponent={
          <GuidedBuilderTitle
            title={t('Shop:onboarding.guidedBuilder.vendorSelector.title')}
            subtitle={t('Shop:onboarding.guidedBuilder.vendorSelector.subtitle')}
          />
        }
        ListEmptyComponent={load.isLoading ? <Loader /> : <SectionFrame {...load} />}
        footer={
          vendors.length > 0 ? (
            <View style={staticStyles.nextPage}>
              <SectionFrame isInline {...nextPage} />
            </View>
          ) : null
        }
        contentContainerStyle={styles.list}
      />
      <ScreenFooter>
        <GuidedBuilderFooter progress={progress}>
          <Button
            type="primaryAlt"
            fullWidth
            title={t('Shop:onboarding.guidedBuilder.vendorSelector.buttonTitle')}
            disabled={vendorIds.length === 0}
            onPress={finish}
          />
        </GuidedBuilderFooter>
      </ScreenFooter>
    </View>
  );
}

/**
 * Kept outside the component so that the list gets the same array on each render while there are
 * no retailers.
 */
const noVendors: readonly VendorFragment[] = [];

/**
 * It needs nothing from the component, so it can stay the same function when a pick renders the
 * step again.
 */
const renderLogo = ({ item }: { item: VendorFragment }) => (
  <View style={staticStyles.cell}>
    <VendorLogo vendor={item} />
  </View>
);

function Loader() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={staticStyles.loader}>
      {Array.from({ length: PAGE_SIZE }, (_, index) => (
        <View key={index} style={staticStyles.placeholder}>
          <SkeletonLoader containerStyles={styles.square} />
        </View>
      ))}
    </View>
  );
}

/**
 * A placeholder is a third of the row wide and padded like a real cell, so the tiles don't shift
 * when the logos replace them.
 */
const staticStyles = StyleSheet.create({
  cell: { padding: Spacing.XS },
  loader: { flexDirection: 'row', flexWrap: 'wrap' },
  placeholder: { width: `${100 / 3}%`, padding: Spacing.XS },
  nextPage: { padding: Spacing.XS },
});

const themedStyles = ThemedStyleSheet.create({
  step: { flex: 1 },
  square: {
    aspectRatio: 1,
    borderRadius: BorderRadiuses.SSM,
    backgroundColor: ThemedColors.skeletonLoaderOnBackground,
  },
  list: { paddingHorizontal: Spacing.SMD, paddingBottom: Spacing.MD },
});
