import { BottomTabStyleVariants } from '@/core/flags/variants';
import type { TextKey } from '@/i18n/TextKey';
import type { IconName } from '../../icons/iconTable';
import type { TabDrawingName } from './TabDrawing';

export type TabBarTabId =
  | 'links'
  | 'shop'
  | 'profile'
  | 'appearance'
  | 'preview'
  | 'analytics'
  | 'linkInBio'
  | 'earnings'
  | 'more';

export type TabEntry = { label: TextKey } & ({ icon: IconName } | { drawing: TabDrawingName } | { isPicture: true });

type TabTable = Partial<Record<TabBarTabId, TabEntry>>;

const classic: TabTable = {
  links: { icon: 'link', label: 'Global:links' },
  shop: { icon: 'shop', label: 'Global:shop' },
  profile: { icon: 'user', label: 'Global:profile' },
  appearance: { icon: 'sparkles', label: 'Global:appearance' },
  preview: { icon: 'eye', label: 'Global:preview' },
  analytics: { icon: 'analytics', label: 'Global:analytics' },
  more: { isPicture: true, label: 'Global:more' },
};

const compact: TabTable = {
  linkInBio: { drawing: 'linkInBio', label: 'Global:linkInBio' },
  shop: { drawing: 'shop', label: 'Global:shop' },
  earnings: { drawing: 'earnings', label: 'Global:earnings' },
  analytics: { drawing: 'analytics', label: 'Global:analytics' },
  more: { drawing: 'more', label: 'Global:more' },
};

export type TabStyle = { isCompact: boolean; hasLabels: boolean; tabs: TabTable };

const control: TabStyle = { isCompact: false, hasLabels: true, tabs: classic };

const styles: Record<string, TabStyle> = {
  [BottomTabStyleVariants.CONTROL]: control,
  [BottomTabStyleVariants.ICON_AND_TEXT]: { isCompact: true, hasLabels: true, tabs: compact },
  [BottomTabStyleVariants.ICON_ONLY]: { isCompact: true, hasLabels: false, tabs: compact },
};

/** An arm that this version of the app doesn't know shows the classic tabs. */
export const tabStyleOf = (variant: string | undefined): TabStyle => styles[variant ?? ''] ?? control;
