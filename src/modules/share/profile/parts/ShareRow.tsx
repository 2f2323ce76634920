/*
 * Wraps `MenuListItem` for the share screens: `icon` goes to the left, a chevron to the right, and
 * the other props pass through.
 */
import type { ReactNode } from 'react';
import { Icon, MenuListItem } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';

type Props = { icon: ReactNode; label: string; description?: string; hasBorder?: boolean; onPress: () => void };

export const ShareRow = ({ icon, ...row }: Props) => (
  <MenuListItem
    {...row}
    leftIcon={icon}
    rightIcon={<Icon name="chevronRight" size={20} color={ThemedColors.iconInactive} />}
  />
);
