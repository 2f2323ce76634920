import type { PanGestureConfig } from 'react-native-gesture-handler';

/** A pan over content that scrolls. Browsers need to be told, and the library's own type doesn't know how. */
export type ScrollablePanConfig = PanGestureConfig & { touchAction: 'pan-y' };
