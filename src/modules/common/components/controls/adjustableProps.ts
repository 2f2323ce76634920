import type { AccessibilityActionEvent, KeyDownEvent } from 'react-native';

const accessibilityActions = [{ name: 'increment' }, { name: 'decrement' }];

/**
 * Makes a view an adjustable control for the keyboard and for screen readers. `steps` says how far each key and each
 * accessibility action ("increment", "decrement") moves it.
 */
export function adjustableProps<Step>(steps: Readonly<Record<string, Step>>, move: (step: Step) => void) {
  function handle(name: string): boolean {
    const step = steps[name];
    if (step === undefined) return false;
    move(step);
    return true;
  }
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityActions,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => void handle(nativeEvent.actionName),
    tabIndex: 0,
    onKeyDown: (event: KeyDownEvent) => {
      if (handle(event.nativeEvent.key)) event.preventDefault();
    },
  } as const;
}
