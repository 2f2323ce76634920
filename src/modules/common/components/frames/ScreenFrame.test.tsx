/*
 * Checks the room that the frames leave for the keyboard, the footer, the tab bar and the safe
 * area. The tests read the numbers passed to the keyboard components, since no keyboard opens
 * here. Layout events supply the footer's height by hand.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FooterFrame } from './FooterFrame';
import { KeyboardFrame } from './KeyboardFrame';
import { ListFrame } from './ListFrame';
import { ScreenFrame } from './ScreenFrame';

const insets = { top: 59, bottom: 34, left: 0, right: 0 };
/**
 * Finds the first host element that has the prop at all, whatever its value.
 */
const viewWith = (prop: string) => screen.container.queryAll(({ props }) => prop in props)[0];

// Without a tab bar the safe area counts: padding 34, lift 0 + 34. A tab bar of 83 already covers
// it, so the padding is 0 and the lift 83 + 0.
test.each([
  ['at the edge of the window', undefined, { padding: 34, lift: 34 }],
  ['above a tab bar', 83, { padding: 0, lift: 83 }],
])('%s, the footer sits right on the keyboard, and the focused field clears both', async (_name, tabBar, expected) => {
  await render(
    <SafeAreaInsetsContext value={insets}>
      <BottomTabBarHeightContext value={tabBar}>
        <ScreenFrame footer={<Text>Save</Text>} />
      </BottomTabBarHeightContext>
    </SafeAreaInsetsContext>,
  );
  // The text's parent is the view that measures the footer. Its 200 plus the clearance of 56 gives
  // a `bottomOffset` of 256.
  await fireEvent(screen.getByText('Save').parent!, 'layout', { nativeEvent: { layout: { height: 200 } } });
  expect(viewWith('offset')).toHaveStyle({ paddingBottom: expected.padding });
  expect(viewWith('offset')).toHaveProp('offset', { opened: expected.lift });
  expect(viewWith('bottomOffset')?.props.bottomOffset).toBeGreaterThan(200);
});

test('a focused field in a list clears the keyboard and the footer too', async () => {
  await render(
    <FooterFrame footer={<Text>Save</Text>}>
      <ListFrame hasFields data={['Title']} renderItem={({ item }) => <Text>{item}</Text>} />
    </FooterFrame>,
  );
  await fireEvent(screen.getByText('Save').parent!, 'layout', { nativeEvent: { layout: { height: 200 } } });
  expect(viewWith('bottomOffset')).toHaveProp('keyboardShouldPersistTaps', 'handled');
  expect(viewWith('bottomOffset')?.props.bottomOffset).toBeGreaterThan(200);
});

test('a frame around it makes room for the keyboard only while there is no frame inside', async () => {
  // Turns the negative offset around: the bottom inset normally, the whole window height while the
  // frame stands back.
  const roomBelow = () => -viewWith('keyboardVerticalOffset')?.props.keyboardVerticalOffset;
  const { rerender } = await render(<KeyboardFrame>{null}</KeyboardFrame>);
  expect(roomBelow()).toBeLessThan(100);
  await rerender(
    <KeyboardFrame>
      <ScreenFrame />
    </KeyboardFrame>,
  );
  expect(roomBelow()).toBe(Dimensions.get('window').height);
  // Removing the inner frame must undo the standing back, which its effect's cleanup does.
  await rerender(<KeyboardFrame>{null}</KeyboardFrame>);
  expect(roomBelow()).toBeLessThan(100);
});
