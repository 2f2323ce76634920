import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { closeOpenRow } from '@/modules/common';
import type { AppParameters } from '@/navigation/routes/RootParameters';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { LinkConfig } from '../constants';

/** Opens a link's editor. `isOpened` stays true until the list regains focus. */
export function useOpenEditor(id: number) {
  const navigation = useNavigation();
  const [openedId, setOpenedId] = useState<number>();
  const isOpened = openedId === id;

  useEffect(() => {
    if (isOpened) return navigation.addListener('focus', () => setOpenedId(undefined));
  }, [isOpened, navigation]);

  function open(initialConfig?: LinkConfig) {
    // Ignores a second tap that lands before the editor covers the row.
    if (!navigation.isFocused()) return;
    closeOpenRow();
    setOpenedId(id);
    const params: AppParameters[typeof RootRoutes.EditLinkDetails] = { id, initialConfig };
    // Push, not navigate: a member's editor opens on top of its collection's editor, which is the same route.
    navigation.dispatch(StackActions.push(RootRoutes.EditLinkDetails, params));
  }

  return { isOpened, open };
}
