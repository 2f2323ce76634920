import type { ViewStyle } from 'react-native';

/** Browsers keep the end of a reversed column in view, and count its scroll offset from there. */
export const endAnchored: Record<'scrollView' | 'content', ViewStyle> = {
  scrollView: { flexDirection: 'column-reverse' },
  content: {},
};

export const offsetFromEnd = (distance: number): number => -distance;
