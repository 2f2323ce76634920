import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** What a header's button does: the screen's own action, or else it leaves the screen. */
export function usePressOrGoBack(action?: () => void): () => void {
  const { goBack } = useNavigation<NavigationProp<ParamListBase>>();
  return () => (action ? action() : goBack());
}
