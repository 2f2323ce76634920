/*
 * Turns places into list rows with a flag, views and clicks, and for countries also the
 * click-through rate.
 */
import type { Lookup } from '@/i18n/translate';
import { countField, rateField, type ListRow, type RatedShare } from '../shares/shares';
import { flagOf } from './flagOf';

type Location = RatedShare & { countryCode: string | null };

export type LocationDataGroupType = 'country' | 'city';

/**
 * Places beyond this are dropped, and the order of the response is kept: of 60 places, the first
 * 50 become rows.
 */
const maxRows = 50;

export const locationRows = (locations: readonly Location[], group: LocationDataGroupType, t: Lookup['t']): ListRow[] =>
  locations.slice(0, maxRows).map(({ name, countryCode, views, clicks, clickThroughRate }) => ({
    title: name ?? '',
    emoji: flagOf(countryCode),
    fields: [
      countField(views, t('Analytics:list.views')),
      countField(clicks, t('Analytics:list.clicks')),
      ...(group === 'country' ? [rateField(clickThroughRate, t)] : []),
    ],
  }));
