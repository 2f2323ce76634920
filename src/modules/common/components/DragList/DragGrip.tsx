import { useContext } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent, type KeyDownEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { Icon } from '../../icons/Icon';
import { DragRowContext, useDragContext } from './DragContext';
import type { Direction } from './dragRules';

type Props = { accessibilityLabel?: string; size?: number; testID?: string };

const actionDirections: Readonly<Record<string, Direction>> = { increment: 'down', decrement: 'up' };
const keyDirections: Readonly<Record<string, Direction>> = { ArrowDown: 'down', ArrowUp: 'up' };

/** The handle that drags a row without a long press. Arrow keys and screen readers move the row one place at a time. */
export function DragGrip({ accessibilityLabel, size = 20, testID }: Props) {
  const { t } = useTranslation();
  const { isGripTouched, step } = useDragContext();
  const row = useContext(DragRowContext);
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

  function move(direction: Direction | undefined): boolean {
    if (direction && row) step(row.key, direction);
    return direction !== undefined;
  }

  return (
    <GestureDetector gesture={touch} touchAction="none">
      <View
        accessible
        focusable
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel ?? t('ConfigPanel:GROUP.dragToReorder')}
        aria-valuetext={row?.position}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          void move(actionDirections[nativeEvent.actionName])
        }
        onKeyDown={(event: KeyDownEvent) => {
          if (move(keyDirections[event.nativeEvent.key])) event.preventDefault();
        }}
        // A tap on the grip must not press the row around it.
        onStartShouldSetResponder={claimTouch}
        onClick={(event) => event.stopPropagation()}
        style={styles.grip}
      >
        <Icon name="grip" size={size} color={ThemedColors.iconInactive} />
      </View>
    </GestureDetector>
  );
}

const claimTouch = () => true;

const styles = StyleSheet.create({
  grip: { alignItems: 'center', justifyContent: 'center', minWidth: 32, minHeight: 44 },
});
