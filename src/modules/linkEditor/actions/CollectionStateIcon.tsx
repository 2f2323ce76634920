/*
 * Draws a folder button whose color and label depend on whether the link has a parent, where null
 * means that it is at the top level. A press is tracked and then opens an action sheet with the
 * choices for moving or removing the link. The sheet's own `close` is handed to those choices, so
 * that they can dismiss it before they send their request.
 */
import { type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, useActionSheet } from '@/modules/common';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import type { EditedLink } from '../LinkEditorProvider';
import { CollectionChoices } from './CollectionChoices';
import { useTrackAction } from './useTrackAction';

/** Shows whether a link is in a collection, and opens the sheet that changes it. */
export function CollectionStateIcon({ link, style }: { link: EditedLink; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const track = useTrackAction(link);
  const isMember = link.parent !== null;
  const { showActionSheet } = useActionSheet({
    headerText: t('LinkEditorList:collectionStateMessage'),
    // Cancelling only closes the sheet and leaves the link as it is.
    onCancel: (close) => close(),
    children: (close) => <CollectionChoices link={link} close={close} />,
  });

  return (
    <TouchableOpacity
      role="button"
      aria-label={t(isMember ? 'LinkEditorList:moveToCollection' : 'LinkEditorList:addToCollection')}
      onPress={() => {
        track('ShowOptions');
        showActionSheet();
      }}
      style={style}
    >
      <Icon name="folder" color={isMember ? ThemedColors.iconDefault : ThemedColors.textSecondary} />
    </TouchableOpacity>
  );
}
