import { StackActions, useNavigation, useRoute, type NavigationProp } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RootParameters } from '@/navigation/routes/RootParameters';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

/** Goes from this screen to the editor of the new post: the one that it was opened from, or else one in its place. */
export function useOpenNewPost(): () => void {
  const navigation = useNavigation<NavigationProp<RootParameters>>();
  const { key: source } = useRoute();
  return useCallback(() => {
    const { routes, key: target } = navigation.getState();
    const index = routes.findIndex(({ key }) => key === source);
    if (index < 0) return;
    const isNewPost = ({ name, params }: (typeof routes)[number]) =>
      name === RootRoutes.ShopPost && !(params && 'postId' in params && params.postId);
    const distance = routes.slice(0, index).reverse().findIndex(isNewPost) + 1;
    const action = distance > 0 ? StackActions.pop(distance) : StackActions.replace(RootRoutes.ShopPost);
    navigation.dispatch({ ...action, source, target });
  }, [navigation, source]);
}
