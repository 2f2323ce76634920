import { View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { useFlag } from '@/core/flags/useFlag';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ListedLink } from '../ListedLink';
import { ArchiveLinkButton } from './ArchiveLinkButton';
import { DeleteLinkButton } from './DeleteLinkButton';
import { ShareLinkButton } from './ShareLinkButton';

/** The visible width of each button in an open row. The rest extends under the rounded corners to its left. */
const visibleWidth = 80;
const overlap = 20;

export const useUnderlayWidth = (): number =>
  useFlag('enable_link_shortening_on_native_mobile') ? 2 * visibleWidth : visibleWidth;

/** White in light and dark mode, because the button backgrounds don't change either. */
const color = ThemedColors.iconOnBackground;

type Props = { item: ListedLink; close: () => void };

/** The share and archive or delete buttons behind a swiped row. */
export function UnderlayButtons({ item, close }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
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

const roundedRight = { borderTopRightRadius: BorderRadiuses.MML, borderBottomRightRadius: BorderRadiuses.MML };

const themedStyles = ThemedStyleSheet.create({
  row: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  button: {
    ...roundedRight,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: visibleWidth + overlap,
    paddingLeft: overlap,
  },
  backing: { ...roundedRight, zIndex: 1, marginRight: -overlap, backgroundColor: ThemedColors.background },
  share: { backgroundColor: ThemedColors.neutral },
  remove: { flexGrow: 0, backgroundColor: ThemedColors.error },
});
