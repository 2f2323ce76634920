import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, type ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconTable';
import { Haptics } from '../Haptics';
import { ActionSheetButton } from './ActionSheetButton';
import { useActionSheet } from './useActionSheet';

export type Question = {
  headerText?: string;
  disclaimerText?: string;
  onClose?: () => void;
  onCancel?: () => void;
};

type ConfirmingRow = { text?: string; icon: IconName; color: ThemedColor; onConfirm?: () => void };

/** Asks before something is done: one row confirms, one cancels, and both close the sheet first. */
export function useConfirmActionSheet(
  { onCancel, ...frame }: Question,
  { text, icon, color, onConfirm }: ConfirmingRow,
) {
  const scheme = useColorScheme();
  return useActionSheet({
    ...frame,
    onCancel: (close) => {
      close();
      onCancel?.();
    },
    children: (close) => (
      <ActionSheetButton
        buttonText={text}
        buttonTextStyles={{ color: getColor(color, scheme) }}
        icon={<Icon name={icon} color={color} />}
        onPress={() => {
          Haptics.light();
          close();
          onConfirm?.();
        }}
      />
    ),
  });
}
