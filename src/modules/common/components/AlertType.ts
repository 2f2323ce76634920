/*
 * Gives each alert type its background and icon, in one table that alerts and badges share.
 */
import { ThemedColors } from '@/theme/ColorTokens';
import type { IconName } from '../icons/iconTable';

export type AlertType = 'info' | 'warning' | 'error' | 'success';

/**
 * `satisfies` demands an entry for every type and a known icon name, while `as const` keeps the
 * exact names.
 */
export const alertVariants = {
  info: { background: ThemedColors.alertNeutralContainer, icon: 'info' },
  warning: { background: ThemedColors.alertWarningContainer, icon: 'warning' },
  error: { background: ThemedColors.alertNegativeContainer, icon: 'error' },
  success: { background: ThemedColors.alertPositiveContainer, icon: 'checkCircle' },
} as const satisfies Record<AlertType, { background: object; icon: IconName }>;
