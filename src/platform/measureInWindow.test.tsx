import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, View, type HostInstance } from 'react-native';
import { measureInWindow } from './measureInWindow';

const mockAskUiKit = jest.fn();

// The library's own mock leaves out its native module.
jest.mock('react-native-keyboard-controller', () => ({
  KeyboardControllerNative: { viewPositionInWindow: () => mockAskUiKit() },
}));
// The test renderer's views have no native tags.
Object.defineProperty(jest.requireActual('react-native'), 'findNodeHandle', { value: () => 7 });

/** What React Native's own method reports in tests. */
const inModal = [16, 100, 40, 40];

async function measure() {
  const view = createRef<HostInstance>();
  await render(<View ref={view} />);
  return new Promise((resolve) => view.current && measureInWindow(view.current, (...frame) => resolve(frame)));
}

test('iOS asks UIKit, which knows where a native modal is', async () => {
  mockAskUiKit.mockResolvedValue({ x: 16, y: 213, width: 40, height: 40 });
  expect(await measure()).toEqual(Platform.OS === 'ios' ? [16, 213, 40, 40] : inModal);
});

test("a view that UIKit doesn't find is measured by React Native", async () => {
  mockAskUiKit.mockRejectedValue(new Error('Could not find view for tag'));
  expect(await measure()).toEqual(inModal);
});
