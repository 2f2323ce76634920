/*
 * Drags the picker's two thumbs with simulated gestures and compares the reported colours. The
 * order of the drags matters, as each starts from the colour that the one before it left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { ColorPicker } from './ColorPicker';

/**
 * Collects the reports in order, so that a superfluous one fails the test as well.
 */
const reported: string[] = [];

function Picker() {
  const [value, setValue] = useState('#00FF00');
  const change = (color: string) => {
    reported.push(color);
    setValue(color);
  };
  return (
    <GestureHandlerRootView>
      <ColorPicker value={value} onChange={change} />
    </GestureHandlerRootView>
  );
}

/** Drags a thumb of 32 points over a track of 232 by 132, so that its center can move by 200 and 100. */
const drag = (label: string, ...points: { x: number; y: number }[]) =>
  act(async () => {
    const finger = createGestureController(label);
    finger.begin(points[0]);
    finger.activate(points[0]);
    for (const point of points) finger.update(point);
    finger.end(points.at(-1));
  });

test('reports a colour once its drag has ended, and remembers the hue of black', async () => {
  await render(<Picker />);
  for (const label of ['Hue', 'Saturation and brightness']) {
    // Nothing is laid out in the test renderer, so the tracks get their size from this event
    // before the drags.
    const layout = { x: 0, y: 0, width: 232, height: 132 };
    await fireEvent(screen.getByLabelText(label), 'layout', { nativeEvent: { layout } });
  }
  // The thumb's center starts 16 points in, so x = 216 is (216 - 16) / 200, or full saturation,
  // and y = 500 is clamped to the bottom: black. The next drag gives half saturation at full
  // brightness, and the result is still green. The hue drags are clamped to both ends of the
  // track, which are the same red.
  await drag('Saturation and brightness', { x: 216, y: 66 }, { x: 216, y: 500 });
  await drag('Saturation and brightness', { x: 116, y: 16 });
  await drag('Hue', { x: -50, y: 66 });
  await drag('Hue', { x: 500, y: 66 });
  expect(reported).toEqual(['#000000', '#80FF80', '#FF8080', '#FF8080']);

  await fireEvent(screen.getByLabelText('Saturation and brightness'), 'accessibilityAction', {
    nativeEvent: { actionName: 'darken' },
  });
  expect(screen.getByLabelText('Saturation and brightness')).toHaveAccessibilityValue({
    text: 'Saturation 50%, brightness 98%',
  });
});
