import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { RestoreArchivedLinkButton } from './RestoreArchivedLinkButton';
import type { EditedLink } from '../LinkEditorProvider';

/** Puts the link's actions into the navigation header. */
export function useHeaderActions({ id, status }: EditedLink): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    const restore = <RestoreArchivedLinkButton link={{ id }} onRestore={() => navigation.goBack()} />;
    navigation.setOptions({ headerRight: () => (status === LinkStatus.Archived ? restore : null) });
  }, [id, status, navigation]);
}
