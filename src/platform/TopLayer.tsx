import type { PropsWithChildren } from 'react';
import { Modal, Platform, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * On iOS, screens presented as native modals cover the root view, so overlays are attached to the window instead.
 * There they stack in the order in which they mount, and stay above everything that is presented later: routes,
 * `Modal`s and system UI alike (see UIWindow+RNScreens.mm in react-native-screens).
 */
export const hasWindowOverlays = Platform.OS === 'ios';

type OverlayProps = PropsWithChildren<{
  /** Confines VoiceOver to the overlay. */
  isModal: boolean;
}>;

/**
 * Lifts its child above native modals on iOS, and renders it in place elsewhere. Touches beside the child pass through.
 * Give it one child, with `collapsable={false}`: the native view ignores the order of several.
 */
export function FullScreenOverlay({ isModal, children }: OverlayProps) {
  if (!hasWindowOverlays) return children;
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>;
}

type TopLayerProps = PropsWithChildren<{ onBack: () => void; animationType?: 'fade' | 'none' }>;

/**
 * A modal layer above everything, wherever in the tree it is rendered. It is no `Modal` on iOS, where one silently fails
 * to show from a covered screen or from inside an overlay.
 */
export function TopLayer({ children, onBack, animationType = 'fade' }: TopLayerProps) {
  if (hasWindowOverlays) {
    return (
      <FullScreenOverlay isModal>
        <Animated.View
          collapsable={false}
          entering={animationType === 'fade' ? FadeIn.duration(200) : undefined}
          style={StyleSheet.absoluteFill}
        >
          {children}
        </Animated.View>
      </FullScreenOverlay>
    );
  }
  return (
    <Modal transparent animationType={animationType} statusBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
