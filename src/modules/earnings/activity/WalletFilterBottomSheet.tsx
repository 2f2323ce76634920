/*
 * Edits one view of the filters, sorting, status or type, in a sheet. It holds no choice itself:
 * the parent passes the draft in and gets a new one through onChange for each change. Done turns
 * the draft into filters, writes them to WalletFilterStore and closes; the close button merely
 * closes. The entry in filterViews decides between a single choice and checkboxes, and supplies
 * the options.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, Button, Checkbox, OptionList, SheetHeader, type BottomSheetHandle } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { filterViews, type FilterOption, type FilterViewName } from './filterViews';
import { WalletFilterStore } from './WalletFilterStore';

/**
 * The view and its choice travel together, because the options of one view mean nothing in
 * another.
 */
export type FilterDraft = { view: FilterViewName; chosen: readonly FilterOption[] };

type Props = {
  /**
   * Lets the parent present and dismiss the sheet; it is never opened from here.
   */
  ref: Ref<BottomSheetHandle>;
  draft: FilterDraft;
  onChange: (draft: FilterDraft) => void;
  onClose: () => void;
};

/** Sorts or filters the commissions. Nothing changes until it is confirmed. */
export function WalletFilterBottomSheet({ ref, draft: { view, chosen }, onChange, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { options, isSingle, toFilters } = filterViews[view];
  const title = t(`Settings:walletScreen.filterMenuTitle.${view}`);
  const labelOf = (option: FilterOption) => t(`Settings:walletScreen.filterLabels.${option}`);
  // Passes on a new draft and leaves the old array untouched. Unchecking PENDING in [PENDING,
  // PAID] gives [PAID], and checking it again gives [PAID, PENDING].
  const choose = (newChoice: readonly FilterOption[]) => onChange({ view, chosen: newChoice });

  function confirm() {
    // toFilters can only ask whether an option is chosen, so the order in which boxes were checked
    // has no effect. Choosing nothing is allowed: it hides all commissions and leaves the payouts.
    WalletFilterStore.setState(toFilters((option) => chosen.includes(option)));
    onClose();
  }

  return (
    <BottomSheet
      ref={ref}
      aria-label={title}
      dragsByHandleOnly
      footer={
        <View style={styles.buttons}>
          {!isSingle && (
            <Button
              type="outline"
              title={t('Settings:walletScreen.filterActionSelectAll')}
              onPress={() => choose(options)}
              containerStyles={styles.button}
            />
          )}
          <Button
            title={t('Settings:walletScreen.filterActionDone')}
            onPress={confirm}
            containerStyles={styles.button}
          />
        </View>
      }
    >
      <SheetHeader hasDivider title={title} onClose={onClose} />
      <View style={styles.options}>
        {isSingle ? (
          <OptionList
            label={title}
            options={options.map((value) => ({ value, label: labelOf(value) }))}
            selected={chosen[0]}
            onSelect={(option) => choose([option])}
          />
        ) : (
          options.map((option) => (
            <Checkbox
              key={option}
              label={labelOf(option)}
              defaultChecked={chosen.includes(option)}
              onChange={(isChecked) =>
                choose(isChecked ? [...chosen, option] : chosen.filter((other) => other !== option))
              }
              style={styles.option}
            />
          ))
        )}
      </View>
    </BottomSheet>
  );
}

/**
 * Equal flex values give the two buttons the same width; Done fills the row alone when sorting,
 * where there is nothing to select all of.
 */
const themedStyles = ThemedStyleSheet.create({
  options: { paddingVertical: Spacing.SM, paddingHorizontal: Spacing.MD },
  option: { minHeight: 44 },
  buttons: { flexDirection: 'row', gap: Spacing.SMD, padding: Spacing.MD },
  button: { flex: 1 },
});
