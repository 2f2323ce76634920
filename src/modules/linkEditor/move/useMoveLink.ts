import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Toast } from '@/modules/common';
import { useSetChildLink } from '@/modules/links/shared/changes/useSetChildLink';
import type { Link } from '@/modules/links/shared/Link';
import { withErrorToast } from '../actions/outcomeToasts';
import { useTrackAction } from '../actions/useTrackAction';

/** Returns a function that makes the link a collection's first member, and returns to the editor at once. */
export function useMoveLink(link: Link): (collection: Link) => void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const track = useTrackAction(link);
  const { setChildLink } = useSetChildLink();

  async function move({ id: parentId, title }: Link) {
    const input = { parentId, childId: link.id, position: 0 };
    const { data } = await setChildLink({ input }, withErrorToast('MoveLinkIntoCollection:move.error'));
    if (!data) return;
    const collectionTitle = title || t('MoveLinkIntoCollection:untitledCollection');
    Toast.show({
      type: 'success',
      title: t('MoveLinkIntoCollection:move.success', { collectionTitle }),
      message: t('MoveLinkIntoCollection:move.message'),
    });
  }

  return (collection) => {
    // Ignores a second tap that lands while the screen closes.
    if (!navigation.isFocused()) return;
    Haptics.light();
    track('MoveToCollection');
    navigation.goBack();
    void move(collection);
  };
}
