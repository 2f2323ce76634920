import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { closeOpenRow } from '@/modules/common';
import type { AppParameters } from '@/navigation/routes/RootParameters';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { LinkConfig } from '../shared/constants';

/** Opens a link's editor. The link counts as opened until the user is back. */
export function useOpenEditor(id: number) {
  const navigation = useNavigation();
  const [openedId, setOpenedId] = useState<number>();
  const isOpened = openedId === id;

  useEffect(() => {
    if (isOpened) return navigation.addListener('focus', () => setOpenedId(undefined));
  }, [isOpened, navigation]);

  function open(initialConfig?: LinkConfig) {
    // A second tap can come before the editor covers the row.
    if (!navigation.isFocused()) return;
    closeOpenRow();
    setOpenedId(id);
    const target: AppParameters[typeof RootRoutes.EditLinkDetails] = { id, initialConfig };
    // A collection's editor lists links too, and stays under theirs.
    navigation.dispatch(StackActions.push(RootRoutes.EditLinkDetails, target));
  }

  return { isOpened, open };
}
