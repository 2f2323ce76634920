/*
 * Defines which tabs exist and how each tab bar style presents them. An experiment's variant is
 * mapped to a style, which bundles a table of tabs with two layout flags. The context carries the
 * chosen style to the buttons.
 */
import { createContext } from 'react';
import { BottomTabStyleVariants } from '@/core/flags/variants';
import type { TextKey } from '@/i18n/TextKey';
import type { IconName } from '../../icons/iconTable';
import type { CompactTabIconName } from './CompactTabIcon';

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

/**
 * An entry has exactly one kind of image, and the buttons tell the kinds apart by which key is
 * present.
 */
export type TabEntry = { label: TextKey } & (
  | { icon: IconName }
  | { compactIcon: CompactTabIconName }
  | { isPicture: true }
);

/**
 * Partial, because neither table has all tabs. A lookup can therefore give undefined, which
 * callers have to handle.
 */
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
  linkInBio: { compactIcon: 'linkInBio', label: 'Global:linkInBio' },
  shop: { compactIcon: 'shop', label: 'Global:shop' },
  earnings: { compactIcon: 'earnings', label: 'Global:earnings' },
  analytics: { compactIcon: 'analytics', label: 'Global:analytics' },
  more: { compactIcon: 'more', label: 'Global:more' },
};

export type TabStyle = { isCompact: boolean; hasLabels: boolean; tabs: TabTable };

/**
 * Used in three places: as the control variant, as the fallback and as the context's default.
 */
const control: TabStyle = { isCompact: false, hasLabels: true, tabs: classic };

/**
 * Both compact variants share one table and differ only in their labels.
 */
const styles: Record<string, TabStyle> = {
  [BottomTabStyleVariants.CONTROL]: control,
  [BottomTabStyleVariants.ICON_AND_TEXT]: { isCompact: true, hasLabels: true, tabs: compact },
  [BottomTabStyleVariants.ICON_ONLY]: { isCompact: true, hasLabels: false, tabs: compact },
};

/** Unknown experiment variants fall back to the classic tabs. */
export const tabStyleOf = (variant: string | undefined): TabStyle => styles[variant ?? ''] ?? control;

/** From the navigator, so that its tabs and their buttons never follow different variants. */
export const TabStyleContext = createContext(control);
