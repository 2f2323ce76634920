/*
 * Draws what a swipe uncovers behind a link's row and gives the width to which the row has to
 * open. One feature flag decides both the width and whether the share button is there. The link's
 * status decides whether the other button deletes or archives, and `close` is handed to that
 * button as its callback.
 */
import { View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { useFlag } from '@/core/flags/useFlag';
import { useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ListedLink } from '../ListedLink';
import { ArchiveLinkButton } from './ArchiveLinkButton';
import { DeleteLinkButton } from './DeleteLinkButton';
import { ShareLinkButton } from './ShareLinkButton';
import { underlayButtonWidth, underlayColor as color, underlayStyles } from './underlayStyles';

/**
 * With the flag on this is 2 * 80 = 160, otherwise 80. It has to read the same flag as `canShare`
 * below, or the row would open too far or cover the share button.
 */
export const useUnderlayWidth = (): number =>
  useFlag('enable_link_shortening_on_native_mobile') ? 2 * underlayButtonWidth : underlayButtonWidth;

type Props = { item: ListedLink; close: () => void };

/** The share and archive or delete buttons behind a swiped row. */
export function UnderlayButtons({ item, close }: Props) {
  const styles = useThemedStyleSheet(underlayStyles);
  const canShare = useFlag('enable_link_shortening_on_native_mobile');
  return (
    <View style={styles.row}>
      {canShare && (
        <View style={styles.backing}>
          <ShareLinkButton
            shouldUseSmallIcon
            link={{ ...item, children: item.children ?? [] }}
            color={color}
            style={[styles.button, styles.share]}
          />
        </View>
      )}
      {item.status === LinkStatus.Archived ? (
        <DeleteLinkButton
          shouldUseSmallIcon
          link={item}
          color={color}
          onShowConfirmActionSheet={close}
          style={[styles.button, styles.remove]}
        />
      ) : (
        <ArchiveLinkButton
          shouldUseSmallIcon
          link={item}
          color={color}
          onArchive={close}
          onDelete={close}
          style={[styles.button, styles.remove]}
        />
      )}
    </View>
  );
}
