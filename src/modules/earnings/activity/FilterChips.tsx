/*
 * Draws a chip for sorting, status and type, and owns the sheet they share. The applied filters
 * live in WalletFilterStore, while the unconfirmed choice lives here as a draft. A press copies
 * the store's choice into the draft and presents the sheet; the sheet sends changes back through
 * setDraft and writes to the store when confirmed. The store's update then renders the chips anew.
 */
import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import ListFilter from 'lucide-react-native/icons/list-filter';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, InfoChip, type BottomSheetHandle } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { filterViews, type FilterViewName } from './filterViews';
import { WalletFilterBottomSheet, type FilterDraft } from './WalletFilterBottomSheet';
import { useWalletFilterStore, WalletFilterStore } from './WalletFilterStore';

/** How the commissions are sorted, and whether some are hidden. Each chip opens the sheet that changes it. */
export function FilterChips() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const filters = useWalletFilterStore((state) => state);
  const sheet = useRef<BottomSheetHandle>(null);
  // The initial value is a filler that satisfies the type: open replaces it before it presents the
  // sheet.
  const [draft, setDraft] = useState<FilterDraft>({ view: 'sortBy', chosen: [] });

  // Starting from the store on each opening is what discards a choice that was closed without
  // confirming. If the old draft were kept, it would reappear here and could be confirmed by
  // accident.
  function open(view: FilterViewName) {
    setDraft({ view, chosen: filterViews[view].chosenIn(WalletFilterStore.getState()) });
    sheet.current?.present();
  }

  // The literal types from "as const" let view index filterViews and be passed to open; as a plain
  // string it would do neither.
  const chips = [
    {
      view: 'sortBy',
      icon: ArrowUpDown,
      text: t('Settings:walletScreen.filterChip.sort', {
        method: t(`Settings:walletScreen.filterLabels.${filters.sortBy}`),
      }),
    },
    { view: 'status', icon: ListFilter, text: t('Settings:walletScreen.filterChip.status') },
    { view: 'type', icon: ListFilter, text: t('Settings:walletScreen.filterChip.type') },
  ] as const;

  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {chips.map(({ view, icon, text }) => {
          const { options, isSingle, chosenIn } = filterViews[view];
          const chosen = chosenIn(filters).length;
          // A single choice leaves the other options unchosen without hiding anything, so sorting
          // never counts. With 4 of the 5 statuses chosen, 4 < 5 highlights the chip; with all 5
          // it looks neutral.
          const hidesSome = !isSingle && chosen < options.length;
          // Tells a screen reader what the highlight can't: whether some options are still chosen
          // or none at all.
          const extent = t(`Settings:walletScreen.${chosen > 0 ? 'filtersSome' : 'filtersNone'}`);
          return (
            <InfoChip
              key={view}
              text={text}
              aria-label={hidesSome ? `${text}: ${extent}` : undefined}
              icon={
                <Icon
                  name={icon}
                  size={16}
                  color={hidesSome ? ThemedColors.iconPrimaryButtonDefault : ThemedColors.iconDefault}
                />
              }
              onPress={() => open(view)}
              containerStyle={[styles.chip, hidesSome && styles.activeChip]}
              textStyle={hidesSome && styles.activeText}
            />
          );
        })}
      </ScrollView>
      <WalletFilterBottomSheet ref={sheet} draft={draft} onChange={setDraft} onClose={() => sheet.current?.dismiss()} />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // A phone ignores touches outside the row, so the row is as high as a touch target.
  chips: { gap: Spacing.SM, paddingVertical: Spacing.SM, paddingHorizontal: Spacing.MD },
  chip: { paddingVertical: Spacing.XSM, paddingHorizontal: Spacing.SMD },
  activeChip: { backgroundColor: ThemedColors.selectionSelectedFill },
  activeText: { color: ThemedColors.textOnBackground },
});
