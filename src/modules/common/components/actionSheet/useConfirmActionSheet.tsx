import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, type ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconTable';
import { Haptics } from '../Haptics';
import { ActionSheetButton } from './ActionSheetButton';
import { showStandardSheet } from './useActionSheet';

export type ConfirmSheetOptions = {
  headerText?: string;
  disclaimerText?: string;
  onClose?: () => void;
  onCancel?: () => void;
};

type ConfirmRow = { text?: string; icon: IconName; color: ThemedColor; onConfirm?: () => void };

/**
 * An action sheet with a confirm and a cancel row. Both close the sheet before their callback runs. `confirm` resolves to
 * whether the user confirmed.
 */
export function useConfirmActionSheet(
  { onCancel, ...sheetOptions }: ConfirmSheetOptions,
  { text, icon, color, onConfirm }: ConfirmRow,
) {
  const scheme = useColorScheme();
  const confirm = () =>
    new Promise<boolean>((resolve) =>
      showStandardSheet({
        ...sheetOptions,
        onDismissed: () => resolve(false),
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
              // First, because closing reports a dismissal at once.
              resolve(true);
              close();
              onConfirm?.();
            }}
          />
        ),
      }),
    );
  return { confirm, showActionSheet: () => void confirm() };
}
