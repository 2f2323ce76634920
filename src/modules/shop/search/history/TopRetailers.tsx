/*
 * Shows the first four vendors in a grid, with a way to the full vendor list. A failed load shows
 * an inline error with a retry, while one that is still running leaves the place empty.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { VendorsGrid } from '../../catalogue/sections/VendorsGrid';
import { useCommerceVendors } from '../../catalogue/useCommerceVendors';

/**
 * Names the grid and goes along to the vendor list, there also as an analytics value.
 */
const id = 'vendors';
const SHOWN = 4;

export function TopRetailers() {
  const { t } = useTranslation();
  const { vendors, load } = useCommerceVendors();
  // Has to come before the check of vendors: if they are missing after a failure, the retry would
  // otherwise not appear.
  if (load.hasFailed) {
    return (
      <View style={styles.error}>
        <SectionFrame isInline hasFailed onRetry={load.onRetry} />
      </View>
    );
  }
  if (!vendors) return null;
  return (
    <VendorsGrid
      id={id}
      title={t('Shop:shopSearchScreen.retailers')}
      vendors={vendors.slice(0, SHOWN)}
      onSeeAllPressed={() => navigateTo(RootRoutes.ShopProductCatalogVendorsList, { id, analyticsValues: { id } })}
    />
  );
}

const styles = StyleSheet.create({ error: { paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SMD } });
