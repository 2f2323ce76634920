/*
 * Chooses once, when the module loads, how content gets above the app: in a native overlay window
 * where the platform has them, or in place as a plain view. Either way the children stay mounted
 * through `Hideable` while hidden, so their state survives.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useIsSystemUiOpen } from '@/platform/systemUi';
import { FullScreenOverlay, hasWindowOverlays } from '@/platform/TopLayer';
import { useCoverApp } from './appCover';
import { Hideable } from './Hideable';
import { ToastOutlet } from './ToastOutlet';

type Props = PropsWithChildren<{ isHidden?: boolean }>;

/** Covers every screen, native modals included, without opening a `Modal` window. Render it above the navigator. */
export const OverlayLayer = hasWindowOverlays ? WindowOverlayLayer : InPlaceLayer;

function InPlaceLayer({ isHidden = false, children }: Props) {
  // A hidden layer must not count as a cover, or TalkBack would find neither it nor the screens
  // below.
  useCoverApp(!isHidden);
  return <Hideable isHidden={isHidden}>{children}</Hideable>;
}

function WindowOverlayLayer({ isHidden = false, children }: Props) {
  // Open system UI hides the layer too, and its content comes back by itself once that closes.
  const isShown = !useIsSystemUiOpen() && !isHidden;
  return (
    <FullScreenOverlay isModal={isShown}>
      <GestureHandlerRootView collapsable={false} style={styles.root}>
        <Hideable isHidden={!isShown}>{children}</Hideable>
        <ToastOutlet />
      </GestureHandlerRootView>
    </FullScreenOverlay>
  );
}

const styles = StyleSheet.create({ root: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
