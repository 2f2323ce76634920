/*
 * Ranks referrers for the pie and the list, highest total first and equal totals by name. The pie
 * is ranked by the metric it shows, the list by views.
 */
import {
  capitalizedName,
  countField,
  pieOf,
  totalOf,
  type DataType,
  type ListRow,
  type PieEntry,
  type Share,
} from '../shares/shares';

/**
 * Sorting works in place, so it gets a copy and the response stays as it is.
 */
const ranked = (referrers: readonly Share[], type: DataType): Share[] =>
  [...referrers].sort((one, other) => totalOf(other[type]) - totalOf(one[type]) || compareNames(one, other));

/** In the same order in every language. */
function compareNames({ name: one }: Share, { name: other }: Share): number {
  if (one === other) return 0;
  // This compares character codes, so capitals come before small letters, and a missing name
  // before both.
  return (one ?? '') < (other ?? '') ? -1 : 1;
}

export const referrerPie = (referrers: readonly Share[], type: DataType): PieEntry[] =>
  pieOf(ranked(referrers, type), type).filter(({ value }) => value > 0);

export const referrerRows = (referrers: readonly Share[]): ListRow[] =>
  ranked(referrers, 'views').map((referrer) => ({
    title: capitalizedName(referrer),
    // The same in every language.
    fields: [countField(referrer.views, 'views'), countField(referrer.clicks, 'clicks')],
  }));
