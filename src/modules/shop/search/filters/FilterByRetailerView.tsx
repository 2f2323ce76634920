/*
 * Loads vendors through useAllCommerceVendors, sorts them by label and shows a row for each in a
 * modal. The rows write their presses straight to the filter store, so the footer's confirm button
 * has nothing left to save and just closes the screen. The states of the first load and of later
 * pages are merged into one for the list.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VendorFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { ListFrame, ModalScreen, ScreenFooter, useCloseScreen } from '@/modules/common';
import { useAllCommerceVendors } from '../../catalogue/useAllCommerceVendors';
import { FilterFooter } from './FilterFooter';
import { RetailerFilterRow } from './RetailerFilterRow';

/** Restricts the search to some retailers. The results behind it follow each press. */
export default function FilterByRetailerView() {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const { vendors, load, nextPage } = useAllCommerceVendors();
  // Until something has loaded, vendors is undefined and the list gets an empty array. The memo
  // keeps the sorted array's identity while vendors stays the same.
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
      <ScreenFooter>
        <FilterFooter onConfirm={close} />
      </ScreenFooter>
    </ModalScreen>
  );
}

/**
 * Copies before sorting, because sort works in place and the input is readonly. A vendor without a
 * label compares as '' and comes first.
 */
const sortByLabel = (vendors: readonly VendorFragment[]) =>
  [...vendors].sort((one, other) => (one.label ?? '').localeCompare(other.label ?? ''));

const styles = StyleSheet.create({ list: { flex: 1 } });
