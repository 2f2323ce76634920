import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useStore } from 'zustand';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../../icons/Icon';
import { adjustableProps } from '../controls/adjustableProps';
import { DragRowContext, useDragContext } from './DragContext';
import type { Direction } from './dragRules';

type Props = {
  /** Of the row. Screen readers say it, as the rows' grips are otherwise the same. */
  title: string | null;
  size?: number;
  color?: ThemedColor;
  testID?: string;
};

const directions: Readonly<Record<string, Direction>> = {
  ArrowUp: 'up',
  ArrowDown: 'down',
  decrement: 'up',
  increment: 'down',
};

/** The handle that drags a row without a long press. Arrow keys and screen readers move the row one place at a time. */
export function DragGrip({ title, size = 20, color = ThemedColors.iconInactive, testID = 'Drag Icon' }: Props) {
  const { t } = useTranslation();
  const { store, isGripTouched, step } = useDragContext();
  const row = useContext(DragRowContext);
  const position = useStore(store, ({ memberPositions }) => memberPositions.get(row?.key ?? '') ?? row?.position);
  // Never activates. It only reports the touch to the list's gesture, which survives when this row is recycled.
  const touch = usePanGesture({
    testID,
    manualActivation: true,
    onBegin: () => {
      'worklet';
      isGripTouched.set(true);
    },
    onFinalize: () => {
      'worklet';
      isGripTouched.set(false);
    },
  });

  return (
    <GestureDetector gesture={touch} touchAction="none">
      <View
        testID={testID}
        {...adjustableProps(directions, (direction) => row && step(row.key, direction))}
        aria-label={[t('Global:dragToReorder'), title].filter(Boolean).join(': ')}
        aria-valuetext={position}
        // A tap on the grip must not press the row around it.
        onStartShouldSetResponder={claimTouch}
        onClick={(event) => event.stopPropagation()}
        style={styles.grip}
      >
        <Icon name="grip" size={size} color={color} />
      </View>
    </GestureDetector>
  );
}

const claimTouch = () => true;

/** How much of the touch target lies outside the grip's place in the row. */
const overhang = 12;

const styles = StyleSheet.create({
  grip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 44,
    marginLeft: -overhang,
    paddingLeft: overhang,
  },
});
