import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useCloseScreen } from '@/modules/common';
import type { EditedLink } from '../LinkEditorProvider';
import { HeaderActions } from './HeaderActions';

/** Puts the link's actions into the navigation header. It renders outside the editor's provider, so they get props. */
export function useHeaderActions(link: EditedLink): void {
  const navigation = useNavigation();
  const closeEditor = useCloseScreen();
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <HeaderActions link={link} closeEditor={closeEditor} /> });
    // The screen can outlive its link, and then shows "not found".
    return () => navigation.setOptions({ headerRight: undefined });
  }, [link, closeEditor, navigation]);
}
