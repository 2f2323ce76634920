import { ThemedColors } from '@/theme/ColorTokens';

/** An outline for dialogs, sheets and menus: in the dark scheme, neither shadow nor backdrop sets them apart. */
export const raisedEdge = { outlineWidth: 1, outlineStyle: 'solid', outlineColor: ThemedColors.border } as const;
