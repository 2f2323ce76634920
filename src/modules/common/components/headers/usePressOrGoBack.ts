import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** Returns a press handler that calls `action`, or goes back if there is none. */
export function usePressOrGoBack(action?: () => void): () => void {
  const { goBack } = useNavigation<NavigationProp<ParamListBase>>();
  return () => (action ? action() : goBack());
}
