import type { Insets } from 'react-native';

/** Properties for something pressable: a touch so many points outside its edges still counts. */
export const hitSlopProps = (points: number | Insets) => ({ hitSlop: points });
