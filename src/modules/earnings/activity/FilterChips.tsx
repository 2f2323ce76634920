import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import ListFilter from 'lucide-react-native/icons/list-filter';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, InfoChip, type BottomSheetHandle } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useWalletFilterStore, WalletFilterStore } from '../WalletFilterStore';
import { filterViews, type FilterViewName } from './filterViews';
import { WalletFilterBottomSheet, type FilterDraft } from './WalletFilterBottomSheet';

/** How the commissions are sorted and filtered. Each chip opens the sheet that changes it. */
export function FilterChips() {
  const { t } = useTranslation();
  const sortBy = useWalletFilterStore((state) => state.sortBy);
  const sheet = useRef<BottomSheetHandle>(null);
  const [draft, setDraft] = useState<FilterDraft>({ view: 'sortBy', chosen: [] });

  function open(view: FilterViewName) {
    setDraft({ view, chosen: filterViews[view].chosenIn(WalletFilterStore.getState()) });
    sheet.current?.present();
  }

  const chips = [
    {
      view: 'sortBy',
      icon: ArrowUpDown,
      text: t('Settings:walletScreen.filterChip.sort', { method: t(`Settings:walletScreen.filterLabels.${sortBy}`) }),
    },
    { view: 'status', icon: ListFilter, text: t('Settings:walletScreen.filterChip.status') },
    { view: 'type', icon: ListFilter, text: t('Settings:walletScreen.filterChip.type') },
  ] as const;

  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {chips.map(({ view, icon, text }) => (
          <InfoChip
            key={view}
            text={text}
            icon={<Icon name={icon} size={16} />}
            onPress={() => open(view)}
            containerStyle={styles.chip}
          />
        ))}
      </ScrollView>
      <WalletFilterBottomSheet ref={sheet} draft={draft} onChange={setDraft} onClose={() => sheet.current?.dismiss()} />
    </>
  );
}

const styles = StyleSheet.create({
  chips: { gap: Spacing.SM, paddingHorizontal: Spacing.MD },
  chip: { paddingVertical: Spacing.XSM, paddingHorizontal: Spacing.SMD },
});
