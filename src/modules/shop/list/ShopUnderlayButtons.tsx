import { View } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { DeleteButton, useActionSheet } from '@/modules/common';
import { UnderlayShareLinkButton } from '@/modules/links/shared/buttons/ShareLinkButton';
import { underlayColor, underlayStyles } from '@/modules/links/shared/buttons/underlayStyles';
import { Spacing } from '@/theme/Sizes';
import { useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useProductChanges } from '../products/useProductChanges';
import { ShortLinkRow } from '../shortLinks/ShortLinkRow';
import { itemKinds, type StorefrontItem } from './itemKinds';

type Props = { item: StorefrontItem; close: () => void };

/** The share and delete buttons behind a swiped row. A deleted product stays among the creator's products. */
export function ShopUnderlayButtons({ item, close }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(underlayStyles);
  const { remove } = useGroupChanges('collection');
  const { setStandalone } = useProductChanges();
  const { __typename: type, id, title } = item;
  const { target, shareHeader, deleteText, deleteHeader } = itemKinds[type];

  const { showActionSheet } = useActionSheet({
    headerText: t(shareHeader),
    onDismissed: close,
    children: (closeSheet) => (
      <View style={{ padding: Spacing.MD }}>
        <ShortLinkRow target={target} id={id} onPress={closeSheet} />
      </View>
    ),
  });

  function track(action: string) {
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'ShopUnderlayButton',
      interactionFeatures: {
        eventTitle: `${action}${target}`,
        [`${target}Id`]: id,
        createdAt: new Date().toUTCString(),
      },
    });
  }

  async function removeItem() {
    const isRemoved = type === 'CommerceCollection' ? await remove(id) : (await setStandalone([id], false)).length > 0;
    if (isRemoved) track('SwipeToDelete');
  }

  return (
    <View style={styles.row}>
      <View style={styles.backing}>
        <UnderlayShareLinkButton
          shouldUseSmallIcon
          subject={title}
          color={underlayColor}
          onSharePressed={() => {
            track('SwipeToShare');
            showActionSheet();
          }}
          style={[styles.button, styles.share]}
        />
      </View>
      <DeleteButton
        shouldShowSmallIcon
        color={underlayColor}
        accessibilityLabel={[t(deleteText), title].filter(Boolean).join(': ')}
        deleteText={t(deleteText)}
        headerText={t(deleteHeader)}
        onShowConfirmActionSheet={close}
        onDelete={() => void removeItem()}
        style={[styles.button, styles.remove]}
      />
    </View>
  );
}
