import type { PropsWithChildren } from 'react';
import { Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * Lies above every screen, also above those presented as modals: iOS would silently not show a second modal that is
 * presented from below the first.
 */
export function TopLayer({ children, onBack }: PropsWithChildren<{ onBack: () => void }>) {
  if (Platform.OS === 'ios') {
    return <FullWindowOverlay unstable_accessibilityContainerViewIsModal>{children}</FullWindowOverlay>;
  }
  return (
    <Modal transparent animationType="fade" statusBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
