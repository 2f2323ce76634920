import { ThemedColors } from '@/theme/ColorTokens';

/** For what lies above a screen: in the dark scheme neither a shadow nor the dimming sets it apart from what is below. */
export const raisedEdge = { outlineWidth: 1, outlineStyle: 'solid', outlineColor: ThemedColors.border } as const;
