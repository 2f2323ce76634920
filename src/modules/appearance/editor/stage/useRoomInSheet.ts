import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppearanceEditorStore, setPosition, SnapPoint } from '../AppearanceEditorStore';

/** While the component is mounted, raises a half-open sheet that is lower than this. Small phones need it. */
export function useRoomInSheet(height: number): void {
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const isTooLow = (window.height - top) / 2 - bottom < height;

  useEffect(() => {
    if (!isTooLow || !isAt(SnapPoint.HALF_SCREEN)) return undefined;
    setPosition(SnapPoint.FOUR_FIFTH_SCREEN);
    return () => {
      if (isAt(SnapPoint.FOUR_FIFTH_SCREEN)) setPosition(SnapPoint.HALF_SCREEN);
    };
  }, [isTooLow]);
}

const isAt = (position: number) => AppearanceEditorStore.getState().position === position;
