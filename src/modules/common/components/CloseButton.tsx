import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';
import { IconButton } from './IconButton';

type Props = Pick<ComponentProps<typeof IconButton>, 'onPress' | 'disabled' | 'wrapperStyles'> & {
  iconSize?: number;
  color?: ThemedColor;
};

/** The cross that closes a card, a sheet or a dialog. */
export function CloseButton({ iconSize = 20, color, ...button }: Props) {
  const { t } = useTranslation();
  return (
    <IconButton
      {...button}
      size="xsm"
      icon={<Icon name="close" size={iconSize} color={color} />}
      aria-label={t('Global:close')}
    />
  );
}
