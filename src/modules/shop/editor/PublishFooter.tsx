/*
 * Shows two buttons side by side, one for saving a draft and one for publishing. It checks nothing
 * itself: the parent renders it only when the group is complete, and checks the title in
 * `onPublish`.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * `interactionFeatures` goes to both buttons. Each adds its own `id` after the spread, so an `id`
 * passed in here would be overwritten.
 */
type Props = { onSaveDraft: () => void; onPublish: () => void; interactionFeatures: object };

/** Creates the collection or post. */
export function PublishFooter({ onSaveDraft, onPublish, interactionFeatures }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.buttons}>
      <Button
        type="outline"
        title={t('Shop:collection.saveDraft')}
        onPress={onSaveDraft}
        extraInteractionFeatures={{ ...interactionFeatures, id: 'saveDraft' }}
        containerStyles={styles.button}
      />
      <Button
        title={t('Shop:collection.publish')}
        onPress={onPublish}
        extraInteractionFeatures={{ ...interactionFeatures, id: 'publish' }}
        containerStyles={styles.button}
      />
    </View>
  );
}

/**
 * Equal flex gives both buttons the same width, however long their translated titles are.
 */
const themedStyles = ThemedStyleSheet.create({
  buttons: { flexDirection: 'row', gap: Spacing.SM },
  button: { flex: 1 },
});
