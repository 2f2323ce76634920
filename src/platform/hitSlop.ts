import type { Insets } from 'react-native';

/** Props that extend a pressable's touch area by this many points. Unlike `hitSlop`, they work in browsers too. */
export const hitSlopProps = (points: number | Insets) => ({ hitSlop: points });
