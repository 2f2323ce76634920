import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useDismissKey } from '@/platform/dismissKey';
import { TopLayer } from '@/platform/TopLayer';
import { ScrollAreaContext } from '../frames/ScrollArea';
import { useLayerClosing } from './closeLayers';
import { ToastOutlet } from './ToastOutlet';
import { usePressHold } from './usePressHold';

/**
 * The kit's replacement for `Modal`, shown while mounted: above screens, sheets and earlier layers, below the toast.
 * `onBack` handles Android's back action, Escape, and VoiceOver's escape gesture.
 */
export function ModalLayer({ children, ...layer }: ComponentProps<typeof TopLayer>) {
  usePressHold();
  useLayerClosing(layer.onBack);
  // The layer handles Escape itself. This keeps the key from a sheet below.
  useDismissKey(() => {});
  return (
    <TopLayer {...layer}>
      <GestureHandlerRootView collapsable={false} onAccessibilityEscape={layer.onBack} style={StyleSheet.absoluteFill}>
        {/* The layer is outside any scroll view that it is rendered in. */}
        <ScrollAreaContext value={null}>{children}</ScrollAreaContext>
        <ToastOutlet />
      </GestureHandlerRootView>
    </TopLayer>
  );
}
