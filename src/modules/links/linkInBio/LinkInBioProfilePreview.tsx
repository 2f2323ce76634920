/*
 * Shows a web page in a rounded frame, and swaps it for a plain block in the theme's background
 * colour once loading fails. One flag drives this: a load error sets it, and focus clears it,
 * which mounts a new web view that loads the URL again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getThemeBackgroundColour } from '@/modules/appearance/shared/getThemeBackgroundColour';
import { useAppearanceStore } from '@/modules/appearance/shared/useAppearanceStore';
import { profilePreviewHeaders, RefreshableWebView } from '@/modules/common';
import { BorderRadiuses } from '@/theme/Sizes';

/** A page that failed to load is retried each time the tab gains focus. */
export function LinkInBioProfilePreview({ url }: { url: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  // The callback must stay the same between renders. A new one would rerun the effect while the
  // tab is focused, and clear a failure as soon as it was set.
  useFocusEffect(useCallback(() => setHasFailed(false), []));
  if (hasFailed) return <Backdrop />;
  return (
    <View style={styles.preview}>
      <RefreshableWebView
        uri={url}
        headers={profilePreviewHeaders}
        disableNavigation
        showsVerticalScrollIndicator={false}
        onLoadError={() => setHasFailed(true)}
      />
    </View>
  );
}

function Backdrop() {
  const backgroundColor = useAppearanceStore(({ state }) => getThemeBackgroundColour(state.theme));
  return <View testID="preview-backdrop" style={[styles.preview, { backgroundColor }]} />;
}

const styles = StyleSheet.create({ preview: { flex: 1, borderRadius: BorderRadiuses.ML, overflow: 'hidden' } });
