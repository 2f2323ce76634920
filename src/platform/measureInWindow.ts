import { findNodeHandle, Platform, type HostInstance } from 'react-native';
import { KeyboardControllerNative } from 'react-native-keyboard-controller';

type Callback = (x: number, y: number, width: number, height: number) => void;

/**
 * Inside a native modal on iOS, React Native's own `measureInWindow` is relative to the modal and leaves out its
 * header. The keyboard library asks UIKit instead.
 */
export function measureInWindow(view: HostInstance, callback: Callback): void {
  const tag = Platform.OS === 'ios' ? findNodeHandle(view) : undefined;
  if (!tag) return view.measureInWindow(callback);
  KeyboardControllerNative.viewPositionInWindow(tag).then(
    ({ x, y, width, height }) => callback(x, y, width, height),
    () => view.measureInWindow(callback),
  );
}
