/*
 * Checks the flattening detector: it renders a child inside a wrapper, updates the wrapper's props
 * and reads the faults recorded. One table holds updates that must be reported, the other holds
 * updates that must not. Taking the faults also empties the shared set, so the `afterEach` hook
 * that comes with the import finds nothing left and doesn't fail these tests.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text, TextInput, View, type ViewProps } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  InterceptingGestureDetector,
  usePanGesture,
} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { takeFlatteningFaults } from './viewFlattening';

function Pan({
  Detector = GestureDetector,
}: {
  Detector?: typeof GestureDetector | typeof InterceptingGestureDetector;
}) {
  return (
    <Detector gesture={usePanGesture({})}>
      <View />
    </Detector>
  );
}

const Card = (props: ViewProps) => <View {...props} />;

/**
 * Both elements need the same wrapper type. React then updates the mounted `View`, which calls
 * `componentDidUpdate`, instead of mounting a new one.
 */
async function faultsOfUpdate(before: ReactElement, after: ReactElement) {
  const { rerender } = await render(before, { wrapper: GestureHandlerRootView });
  await rerender(after);
  return takeFlatteningFaults();
}

/**
 * Any opacity other than the default 1 is enough to unflatten a view.
 */
const dimmed = { style: { opacity: 0.5 } };

test.each<[string, ReactElement, ViewProps]>([
  ['TextInput', <TextInput key="field" />, dimmed],
  ['GestureDetector', <Pan key="pan" />, { pointerEvents: 'none' }],
  ['InterceptingGestureDetector', <Pan key="pan" Detector={InterceptingGestureDetector} />, { 'aria-hidden': true }],
  [
    'TextInput',
    <Animated.View key="nested">
      <TextInput />
    </Animated.View>,
    { onTouchStart: () => {} },
  ],
])('reports a view that unflattens around a %s', async (victim, child, props) => {
  expect(await faultsOfUpdate(<Card>{child}</Card>, <Card {...props}>{child}</Card>)).toEqual([
    `A View in Card would detach its ${victim} on a phone. Give it collapsable={false}.`,
  ]);
});

/**
 * The pinned view keeps its children both before and after the update, so there is no change to
 * report.
 */
const PinnedCard = (props: ViewProps) => <View collapsable={false} {...props} />;
const AnimatedCard = (props: ViewProps) => <Animated.View {...props} />;

test.each([
  ['collapsable={false}', PinnedCard, <Pan key="pan" />],
  ['an Animated.View, which Reanimated never lets collapse', AnimatedCard, <Pan key="pan" />],
  ['a view with nothing to interrupt', Card, <Text key="text">Title</Text>],
])('accepts %s', async (_, Wrapper, child) => {
  expect(await faultsOfUpdate(<Wrapper>{child}</Wrapper>, <Wrapper {...dimmed}>{child}</Wrapper>)).toEqual([]);
});
