import {
  CommonActions,
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useCallback } from 'react';
import { NewGroupStore } from '../stores/NewGroupStore';

/** Returns to the tabs, or only to the screen below while another collection or post is being made there. */
export function useReturnToTabs(): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useCallback(
    () =>
      navigation.dispatch((state) => {
        if (!state.routes.some(({ key }) => key in NewGroupStore.getState())) return StackActions.popToTop();
        const routes = state.routes.slice(0, -1);
        return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
      }),
    [navigation],
  );
}
