import type { ViewStyle } from 'react-native';

/** Phones only anchor the scroll position when asked to. */
export const noScrollAnchoring: ViewStyle = {};
