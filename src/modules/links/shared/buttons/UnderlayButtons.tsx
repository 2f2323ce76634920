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

/** How much of each button an open row uncovers; the rest lies under the row's round corners. */
const uncovered = 80;
const covered = 20;

export const useUnderlayWidth = (): number =>
  useFlag('enable_link_shortening_on_native_mobile') ? 2 * uncovered : uncovered;

/** White in both schemes, as the buttons keep their colours. */
const color = ThemedColors.iconOnBackground;

type Props = { item: ListedLink; close: () => void };

/** What can be done with a link without opening it. */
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

const shape = { borderTopRightRadius: BorderRadiuses.MML, borderBottomRightRadius: BorderRadiuses.MML };

const themedStyles = ThemedStyleSheet.create({
  row: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  button: {
    ...shape,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: uncovered + covered,
    paddingLeft: covered,
  },
  backing: { ...shape, zIndex: 1, marginRight: -covered, backgroundColor: ThemedColors.background },
  share: { backgroundColor: ThemedColors.neutral },
  remove: { flexGrow: 0, backgroundColor: ThemedColors.error },
});
