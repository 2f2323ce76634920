/*
 * Offers the notify button, a preview and a link to the notification limits. It holds no state:
 * the caller passes what is allowed and whether an undo is possible, and the presses go back
 * through `onSend` and `onUndo`. During the undo window the notify button turns into a disabled
 * "sending" button, Undo appears beside it and the preview is blocked.
 */
import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * `canSend` affects only the notify button, so a link that can't be sent can still be previewed.
 * `isUndoable` means that the send is scheduled but hasn't gone out.
 */
type Props = { link: Link; canSend: boolean; isUndoable: boolean; onSend: () => void; onUndo: () => void };

/**
 * The notify button is disabled in two cases: during the undo window, so that a second press can't
 * schedule again, and when `canSend` is false. Only the first case also changes its title and
 * shows it as loading.
 */
export function NotifySubscribersFooter({ link, canSend, isUndoable, onSend, onUndo }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.footer}>
      {/* The whole sentence is the touch target: "Why?" alone would be too small. */}
      <Pressable
        role="link"
        {...hitSlopProps(Spacing.SM)}
        onPress={() => navigation.navigate(RootRoutes.NotificationLimits)}
      >
        <Text style={styles.smallPrint}>
          <RichText text="NotifySubscribers:subscribers.footer" components={{ 1: <Text style={styles.why} /> }} />
        </Text>
      </Pressable>
      <View style={styles.row}>
        <Button
          title={t(isUndoable ? 'NotifySubscribers:subscribers.sending' : 'NotifySubscribers:subscribers.notifyButton')}
          isLoading={isUndoable}
          disabled={isUndoable || !canSend}
          onPress={onSend}
          containerStyles={styles.rowButton}
          titleStyles={isUndoable && styles.sending}
        />
        {isUndoable && (
          <Button
            type="outline"
            title={t('NotifySubscribers:subscribers.undo')}
            onPress={onUndo}
            containerStyles={styles.undo}
          />
        )}
      </View>
      <Button
        fullWidth
        type="outline"
        title={t('NotifySubscribers:subscribers.seePreviewButton')}
        disabled={isUndoable}
        onPress={() => navigation.navigate(RootRoutes.NotificationPreview, { link })}
      />
    </View>
  );
}

/**
 * `rowButton` takes the free width of the row, so the notify button fills it alone and shrinks
 * when Undo appears, which is only as wide as its title and padding. `why` only styles a part of
 * the sentence; the press belongs to the Pressable around it.
 */
const themedStyles = ThemedStyleSheet.create({
  footer: { gap: Spacing.SM },
  smallPrint: {
    ...ThemedFonts.Micro,
    marginBottom: Spacing.XS,
    color: ThemedColors.textSecondary,
    textAlign: 'center',
  },
  why: { color: ThemedColors.textPrimary, textDecorationLine: 'underline' },
  row: { flexDirection: 'row', gap: Spacing.SM },
  rowButton: { flex: 1 },
  sending: { color: ThemedColors.textSecondary },
  undo: { paddingHorizontal: Spacing.LG },
});
