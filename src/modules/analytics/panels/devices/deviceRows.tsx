/*
 * Makes a list row of each device share, in the order given, with its name, icon, views, clicks
 * and rate.
 */
import type { Lookup } from '@/i18n/translate';
import { Icon, type IconName } from '@/modules/common';
import { capitalizedName, countField, rateField, type ListRow, type RatedShare } from '../shares/shares';

/**
 * Names must match exactly, including their case.
 */
const icons = new Map<string | null, IconName>([
  ['mobile', 'smartphone'],
  ['desktop', 'desktop'],
  ['tablet', 'tablet'],
  ['other', 'devices'],
]);

export const deviceRows = (devices: readonly RatedShare[], t: Lookup['t']): ListRow[] =>
  devices.map((device) => {
    // A null or unknown name finds no icon, but its row is still listed.
    const icon = icons.get(device.name);
    return {
      title: capitalizedName(device),
      icon: icon && <Icon name={icon} />,
      fields: [
        countField(device.views, t('Analytics:list.views')),
        countField(device.clicks, t('Analytics:list.clicks')),
        rateField(device.clickThroughRate, t),
      ],
    };
  });
