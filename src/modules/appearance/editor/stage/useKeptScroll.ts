import { useEffect, useRef, type ComponentRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { BottomSheetScrollView } from '@/modules/common';
import { AppearanceEditorStore } from '../AppearanceEditorStore';

const { getState, setState } = AppearanceEditorStore;

/** Props of a tab's scroll view, with which it returns from a sub-stage to where it was. */
export function useKeptScroll() {
  const ref = useRef<ComponentRef<typeof BottomSheetScrollView>>(null);
  const offset = useRef(getState().scrollOffset);
  const isRestored = useRef(false);
  useEffect(
    () => () => {
      if (getState().subStages.length > 0) setState({ scrollOffset: offset.current });
    },
    [],
  );
  return {
    ref,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
    // The first time that there is something to scroll.
    onContentSizeChange() {
      if (isRestored.current) return;
      isRestored.current = true;
      if (offset.current > 0) ref.current?.scrollTo({ y: offset.current, animated: false });
    },
  };
}
