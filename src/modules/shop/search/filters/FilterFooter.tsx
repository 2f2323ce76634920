/*
 * Two buttons for the foot of a filter screen: one resets the shared filter store at once, the
 * other leaves the work to the onConfirm of the screen. canConfirm disables the confirm button
 * alone, so a reset stays possible.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Haptics } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { ShopSearchFilterStore } from '../ShopSearchFilterStore';

type Props = { onReset?: () => void; onConfirm: () => void; canConfirm?: boolean };

/** Resets all filters, not only those of the screen, and confirms the screen's. */
export function FilterFooter({ onReset, onConfirm, canConfirm = true }: Props) {
  const { t } = useTranslation();

  // The store's reset is called before onReset, which lets a screen that keeps a draft of its own
  // put that back too.
  function reset() {
    Haptics.light();
    ShopSearchFilterStore.getState().resetAllFilters();
    onReset?.();
  }

  function confirm() {
    Haptics.light();
    onConfirm();
  }

  return (
    <View style={styles.buttons}>
      <Button type="outline" title={t('Shop:filterModal.reset')} onPress={reset} containerStyles={styles.button} />
      <Button
        title={t('Shop:filterModal.confirm')}
        disabled={!canConfirm}
        onPress={confirm}
        containerStyles={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: Spacing.SMD }, button: { flex: 1 } });
