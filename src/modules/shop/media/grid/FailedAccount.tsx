import { StyleSheet, View } from 'react-native';
import { SectionFrame, useWaiting } from '@/modules/common';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { Spacing } from '@/theme/Sizes';

/** In place of the posts that a platform didn't list, while other accounts may show theirs. */
export function FailedAccount({ load }: { load: () => Promise<unknown> }) {
  const loading = useWaiting(() => load().catch(defaultErrorHandler));
  return (
    <View style={styles.row}>
      <SectionFrame isInline isLoading={loading.isWaiting} hasFailed onRetry={loading.run} />
    </View>
  );
}

// As high as the error, so that the next account's posts stay where they are.
const styles = StyleSheet.create({ row: { justifyContent: 'center', minHeight: 84, padding: Spacing.MD } });
