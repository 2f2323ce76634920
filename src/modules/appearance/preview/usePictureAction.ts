import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { openEditor } from '../editor/AppearanceEditorStore';
import { useAppearanceSettings } from '../shared/useAppearanceSettings';
import { useAppearanceStore } from '../shared/useAppearanceStore';

/** Follows a link that asks for a profile picture: opens the editor, once, if the account has none. */
export function usePictureAction(action: string | undefined): void {
  const navigation = useNavigation();
  const { status } = useAppearanceSettings();
  const hasPicture = useAppearanceStore(({ state }) => state.profilePictureUrl !== '');
  useEffect(() => {
    if (action !== 'profilePicture' || status !== 'loaded') return;
    if (!hasPicture) openEditor('Profile');
    navigation.setParams({ action: undefined });
  }, [action, status, hasPicture, navigation]);
}
