import type { ViewStyle } from 'react-native';

type Snap = { list: ViewStyle; row: ViewStyle };

/** Phones stop their lists at a row by a property of the list; browsers want styles. */
export const scrollSnap: Snap = { list: {}, row: {} };
