/*
 * Holds the shapes that the pies and lists share, and the steps that fill them from a response.
 * Counts pass through totalOf, so a missing count and a missing total both become 0. Names and
 * figures are formatted here, and the views just print them.
 */
import type { ReactElement } from 'react';
import type { Lookup } from '@/i18n/translate';
import { formatByPattern } from '../../shared/formatByPattern';
import { platformNames } from './platformNames';

/** Which figure a pie shows. */
export type DataType = 'views' | 'clicks';

export type PieEntry = { label: string; value: number };

type ListField = { label: string; value: string };

export type ListRow = {
  title: string;
  icon?: ReactElement;
  /** Shown if there is no icon. */
  emoji?: string;
  /**
   * ListView uses the labels as keys, so they must differ within a row.
   */
  fields: readonly ListField[];
};

type Count = { total: number | null } | null;

/** One device, place or referrer of a response. */
export type Share = { name: string | null; views: Count; clicks: Count };

export type RatedShare = Share & { clickThroughRate: number | null };

export const totalOf = (count: Count): number => count?.total ?? 0;

/** Devices and referrers are named in lower case. */
export const capitalizedName = ({ name }: Share): string =>
  platformNames.get(name ?? '') ?? (name ?? '').replaceAll(/(^|\s)\S/g, (start) => start.toUpperCase());

/**
 * Keeps the order and the zeros. Callers that want a ranking or no empty entries see to that
 * themselves.
 */
export const pieOf = (shares: readonly Share[], type: DataType): PieEntry[] =>
  shares.map((share) => ({ label: capitalizedName(share), value: totalOf(share[type]) }));

export const countField = (count: Count, label: string): ListField => ({
  label,
  value: formatByPattern(totalOf(count)),
});

/**
 * The rate is a fraction: 0.4 is shown as 40%. A missing rate becomes 0%.
 */
export const rateField = (rate: number | null, t: Lookup['t']): ListField => ({
  label: t('Analytics:list.clickThroughRate'),
  value: formatByPattern(rate ?? 0, '0.[00]%'),
});
