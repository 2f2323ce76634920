/*
 * Draws a bell button that navigates to the notification screen with the link's id. The check mark
 * depends on the link store alone, so it appears when the store reports the notification as sent,
 * without a prop from the parent.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { LinkType } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import { useLinkStore } from '@/modules/links/shared/store/LinkStore';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';

type Props = { link: Pick<LinkMember, 'id' | 'type'>; iconFill?: ThemedColor; style?: StyleProp<ViewStyle> };

/**
 * Opens the screen that notifies subscribers of a link, and shows a check mark once they were notified. Hidden for
 * headers, which have no URL.
 */
export function NotifySubscribersButton({
  link: { id, type },
  iconFill = ThemedColors.iconLinkEditorDefault,
  style,
}: Props) {
  const { t } = useTranslation();
  // Must stay above the early return, since hooks have to run in the same order on every render.
  const isSent = useLinkStore(({ getHasLinkSentNotification }) => getHasLinkSentNotification(id));
  // Nothing is rendered for a header, so the margin or padding in `style` takes up no room either.
  if (type === LinkType.Header) return null;
  return (
    <TouchableOpacity
      role="button"
      aria-label={t('NotifySubscribers:screenTitle')}
      {...hitSlopProps(10)}
      onPress={() => navigateTo(RootRoutes.NotifySubscribers, { id })}
      style={style}
    >
      <Icon name="bell" color={iconFill} />
      {isSent && (
        <View testID="notification-sent" style={styles.sent}>
          <Icon name="checkCircle" size={14} strokeWidth={3} color={ThemedColors.success} />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The negative offsets let the mark overhang the bell's lower right corner. Being positioned
 * absolutely, it doesn't change the button's size.
 */
const styles = StyleSheet.create({
  sent: { position: 'absolute', right: -Spacing.XS, bottom: -Spacing.XS },
});
