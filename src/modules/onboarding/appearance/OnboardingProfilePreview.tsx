/*
 * Frames the page preview as a sheet that rises from the lower edge, with only its top corners
 * rounded. The time of the last page change serves as the reload key, so this component needs no
 * word from the selectors. If loading fails, a retry takes the page's place.
 */
import { View } from 'react-native';
import { usePageChangedAt } from '@/modules/appearance/shared/pageChanges';
import { PagePreview } from '@/modules/appearance/shared/PagePreview';
import { SectionFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The live page, which loads again after each accepted choice. */
export function OnboardingProfilePreview() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.frame}>
      <View style={styles.page}>
        <PagePreview
          reloadKey={usePageChangedAt()}
          loadingOverlayContainerStyles={styles.loading}
          renderFailure={(retry) => (
            <View style={styles.failure}>
              <SectionFrame isInline hasFailed onRetry={retry} />
            </View>
          )}
        />
      </View>
    </View>
  );
}

/**
 * Shared by the frame and the page inside it, so that the clipped page follows the frame's outline
 * exactly.
 */
const corners = { borderTopLeftRadius: BorderRadiuses.ML, borderTopRightRadius: BorderRadiuses.ML };

const themedStyles = ThemedStyleSheet.create({
  frame: {
    ...Shadows.Standard,
    ...corners,
    flex: 1,
    marginHorizontal: Spacing.LG,
    backgroundColor: ThemedColors.container,
  },
  // Apart from the frame, whose shadow it would clip.
  page: { ...corners, flex: 1, overflow: 'hidden' },
  loading: { backgroundColor: 'transparent' },
  failure: { flex: 1, justifyContent: 'center', padding: Spacing.MD },
});
