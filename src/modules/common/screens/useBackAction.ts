import { useNavigation, usePreventRemove } from '@react-navigation/native';

const backActions: readonly string[] = ['GO_BACK', 'POP'];

/** Replaces what `goBack`, Android's back action and the swipe do on this screen. Other navigation closes it as usual. */
export function useBackAction(onBack: () => void, isActive = true): void {
  const navigation = useNavigation();
  usePreventRemove(isActive, ({ data: { action } }) => {
    if (backActions.includes(action.type)) onBack();
    else navigation.dispatch(action);
  });
}
