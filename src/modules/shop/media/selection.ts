import type { UgcContentInput } from '@/api/generated/types';

/** Photos and videos in the order in which the creator chose them. `contentId` tells them apart. */
export type Selection = readonly UgcContentInput[];

const isSame = (media: UgcContentInput) => (other: UgcContentInput) => other.contentId === media.contentId;
const without = (media: Selection, others: Selection): Selection => media.filter((item) => !others.some(isSame(item)));

/** Deselects the item, or selects it as the last one. */
export const toggle = (selection: Selection, item: UgcContentInput): Selection =>
  selection.some(isSame(item)) ? without(selection, [item]) : [...selection, item];

/** Counted from 1. 0 for an item that isn't selected. */
export const placeIn = (selection: Selection, item: UgcContentInput): number => selection.findIndex(isSame(item)) + 1;

/** What the creator has changed. The order isn't stored, so it doesn't count. */
export const changesBetween = (before: Selection, after: Selection) => ({
  removed: without(before, after),
  added: without(after, before),
});
