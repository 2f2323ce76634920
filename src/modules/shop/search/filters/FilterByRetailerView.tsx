import { useMemo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { VendorFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { ListFrame, ModalScreen, useCloseScreen } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAllCommerceVendors } from '../../catalogue/useAllCommerceVendors';
import { FilterFooter } from './FilterFooter';
import { RetailerFilterRow } from './RetailerFilterRow';

/** Restricts the search to some retailers. The results behind it follow each press. */
export default function FilterByRetailerView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const close = useCloseScreen();
  const { vendors, load, nextPage } = useAllCommerceVendors();
  const sorted = useMemo(() => sortByLabel(vendors ?? []), [vendors]);
  return (
    <ModalScreen title="Shop:filterModal.retailers" closeButtonType="close">
      <View style={styles.list}>
        <ListFrame
          data={sorted}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <RetailerFilterRow id={item.id} label={item.label ?? ''} />}
          // A row that arrives later would move those under the user's finger.
          isLoading={load.isLoading || nextPage.isLoading}
          hasFailed={load.hasFailed || nextPage.hasFailed}
          errorText={t('Shop:error.subTitle')}
          onRetry={load.hasFailed ? load.onRetry : nextPage.onRetry}
        />
      </View>
      <View style={[styles.footer, { paddingBottom: bottom + Spacing.MD }]}>
        <FilterFooter onConfirm={close} />
      </View>
    </ModalScreen>
  );
}

const sortByLabel = (vendors: readonly VendorFragment[]) =>
  [...vendors].sort((one, other) => (one.label ?? '').localeCompare(other.label ?? ''));

const themedStyles = ThemedStyleSheet.create({
  list: { flex: 1 },
  footer: { padding: Spacing.MD, borderTopWidth: 1, borderTopColor: ThemedColors.divider },
});
