import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { AddMode } from '../shared/AddMode';

/** Returns to where the add flow started: the editor of the collection or post, or else the tabs. */
export function useCloseAddFlow(addMode: AddMode | undefined): () => void {
  const navigation = useNavigation();
  return useCallback(() => {
    if (addMode?.type !== 'collection') navigation.dispatch(StackActions.popToTop());
    else {
      const { isPost, collectionId: id } = addMode;
      const [route, values] = isPost
        ? [RootRoutes.ShopPost, { postId: id }]
        : [RootRoutes.ShopCollection, { collectionId: id }];
      navigation.dispatch(StackActions.popTo(route, { ...values, analyticsValues: values }));
    }
  }, [navigation, addMode]);
}
