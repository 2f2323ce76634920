/*
 * Shows a button that loads an account's next page, or only the padding if there is none, with
 * `useWaiting` tracking the load for the button's progress.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, useWaiting } from '@/modules/common';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The end of an account's posts, before those of the next one. */
export function ShowMore({ load }: { load: (() => Promise<void>) | undefined }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A failed load ends in the error handler, and the button stays for another try. Without `load`,
  // the optional chain stops before `catch`.
  const loading = useWaiting(() => load?.().catch(defaultErrorHandler));
  return (
    <View style={styles.end}>
      {load && (
        <Button
          type="outline"
          title={t('Shop:add.product.showMore')}
          isLoading={loading.isWaiting}
          onPress={loading.run}
          containerStyles={styles.button}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  end: { paddingVertical: Spacing.MD },
  button: { alignSelf: 'center' },
});
