import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { holdPresses } from '@/platform/pressHold';
import type { ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';
import { IconButton } from './IconButton';

type Props = Pick<ComponentProps<typeof IconButton>, 'onPress' | 'disabled' | 'wrapperStyles'> & {
  iconSize?: number;
  color?: ThemedColor;
};

/** The cross that closes a card, a sheet or a dialog. */
export function CloseButton({ iconSize = 20, color, onPress, ...button }: Props) {
  const { t } = useTranslation();
  const close = () => {
    // What was behind it, or below, comes under the finger.
    holdPresses();
    onPress?.();
  };
  return (
    <IconButton
      {...button}
      onPress={close}
      size="xsm"
      icon={<Icon name="close" size={iconSize} color={color} />}
      aria-label={t('Global:close')}
    />
  );
}
