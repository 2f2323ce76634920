/*
 * Offers sharing and deleting for one swiped row, whatever list the row belongs to. The item's
 * `__typename` picks the texts and the link target from `itemKinds`, while the caller supplies the
 * deletion itself as `remove`. Sharing opens a sheet with the short link, and deleting goes
 * through the confirmation of `DeleteButton`. Both end in `track`, but at different moments.
 */
import { View } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { DeleteButton, useActionSheet } from '@/modules/common';
import { UnderlayShareLinkButton } from '@/modules/links/shared/buttons/ShareLinkButton';
import { underlayColor, underlayStyles } from '@/modules/links/shared/buttons/underlayStyles';
import { Spacing } from '@/theme/Sizes';
import { useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShortLinkRow } from '../shortLinks/ShortLinkRow';
import { itemKinds, type StorefrontItem } from './itemKinds';

type Props = {
  /**
   * Nothing else of the item is read, so a caller can pass an object with just these three fields.
   */
  item: Pick<StorefrontItem, '__typename' | 'id' | 'title'>;
  close: () => void;
  /** Resolves to whether it was saved. */
  remove: () => Promise<boolean>;
  /** The end of the events' titles. */
  eventSubject: string;
};

/** The share and delete buttons behind a swiped row. */
export function ItemUnderlayButtons({ item: { __typename: type, id, title }, close, remove, eventSubject }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(underlayStyles);
  const { target, shareHeader, deleteText, deleteHeader } = itemKinds[type];

  // The row is closed when this sheet is dismissed, not when it opens. Deleting differs: there
  // `close` is handed over as `onShowConfirmActionSheet`.
  const { showActionSheet } = useActionSheet({
    headerText: t(shareHeader),
    onDismissed: close,
    children: (closeSheet) => (
      <View style={{ padding: Spacing.MD }}>
        <ShortLinkRow target={target} id={id} onPress={closeSheet} />
      </View>
    ),
  });

  // For a storefront product, `track('SwipeToDelete')` sends the title `SwipeToDeleteproduct` and
  // puts the id under `productId`. The subject comes from the caller and the key from `target`, so
  // the two can differ.
  function track(action: string) {
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'ShopUnderlayButton',
      interactionFeatures: {
        eventTitle: `${action}${eventSubject}`,
        [`${target}Id`]: id,
        createdAt: new Date().toUTCString(),
      },
    });
  }

  return (
    <View style={styles.row}>
      <View style={styles.backing}>
        <UnderlayShareLinkButton
          shouldUseSmallIcon
          subject={title}
          color={underlayColor}
          onSharePressed={() => {
            // Counts the press, even if no link is shared afterwards. A deletion is counted only
            // once `remove` resolves to true.
            track('SwipeToShare');
            showActionSheet();
          }}
          style={[styles.button, styles.share]}
        />
      </View>
      <DeleteButton
        shouldShowSmallIcon
        color={underlayColor}
        aria-label={[t(deleteText), title].filter(Boolean).join(': ')}
        deleteText={t(deleteText)}
        headerText={t(deleteHeader)}
        onShowConfirmActionSheet={close}
        onDelete={() => void remove().then((isRemoved) => isRemoved && track('SwipeToDelete'))}
        style={[styles.button, styles.remove]}
      />
    </View>
  );
}
