import type { PanGestureConfig } from 'react-native-gesture-handler';

/** A pan over scrollable content. Browsers need `touchAction`, which the library's type lacks. */
export type ScrollablePanConfig = PanGestureConfig & { touchAction: 'pan-y' };
