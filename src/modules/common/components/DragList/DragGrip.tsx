import { useContext } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent, type KeyDownEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { Icon } from '../../icons/Icon';
import { DragRowContext, useDragContext } from './DragContext';
import type { Direction } from './dragRules';

type Props = { accessibilityLabel?: string; size?: number };

const actionDirections: Readonly<Record<string, Direction>> = { increment: 'down', decrement: 'up' };
const keyDirections: Readonly<Record<string, Direction>> = { ArrowDown: 'down', ArrowUp: 'up' };

/** The mark that a row is dragged by. Arrow keys and screen readers move the row one place at a time. */
export function DragGrip({ accessibilityLabel, size = 20 }: Props) {
  const { t } = useTranslation();
  const { gesture, step } = useDragContext();
  const { onBegin, onActivate, onUpdate, onDeactivate } = gesture;
  const row = useContext(DragRowContext);
  const pan = usePanGesture({ onBegin, onActivate, onUpdate, onDeactivate, minDistance: 2 });

  function move(direction: Direction | undefined): boolean {
    if (direction && row) step(row.key, direction);
    return direction !== undefined;
  }

  return (
    <GestureDetector gesture={pan} touchAction="none">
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
        // Touching the grip, and letting go of it, is no press on the row around it.
        onStartShouldSetResponder={keepTouch}
        onClick={(event) => event.stopPropagation()}
        style={styles.grip}
      >
        <Icon name="grip" size={size} color={ThemedColors.iconInactive} />
      </View>
    </GestureDetector>
  );
}

const keepTouch = () => true;

const styles = StyleSheet.create({
  grip: { alignItems: 'center', justifyContent: 'center', minWidth: 32, minHeight: 44 },
});
