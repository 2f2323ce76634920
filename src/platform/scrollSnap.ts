import type { ViewStyle } from 'react-native';

type Snap = { list: ViewStyle; row: ViewStyle };

/** Empty on phones, where lists snap through a prop. Browsers need CSS. */
export const scrollSnap: Snap = { list: {}, row: {} };
