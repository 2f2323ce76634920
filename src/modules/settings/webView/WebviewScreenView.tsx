import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { withoutQuery } from '@/core/urls';
import { EventTracking } from '@/eventTracking/EventTracking';
import {
  ModalHeader,
  ModalStatusBar,
  RefreshableWebView,
  SectionFrame,
  useCloseScreen,
  type ScreenProps,
} from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { hostForDisplay } from './hostForDisplay';
import { useAutoClose } from './useAutoClose';

/** The in-app browser: one page, and whatever it leads to. */
export default function WebviewScreenView({ route }: ScreenProps<typeof RootRoutes.Webview>) {
  const { url, title = hostForDisplay(url), autoCloseUrl, presentation } = route.params;
  const styles = useThemedStyleSheet(themedStyles);
  const closeScreen = useCloseScreen();
  const closeIfReached = useAutoClose(autoCloseUrl);
  const [progress, setProgress] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  function close() {
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Webview Close Button',
      interactionFeatures: { title: route.params.title || 'Webview', url: withoutQuery(url) },
    });
    closeScreen();
  }

  return (
    <SafeAreaView style={styles.screen}>
      {presentation === 'modal' && <ModalStatusBar />}
      <ModalHeader title={title || undefined} closeButtonType="close" onPress={close} />
      {!hasLoaded && (
        <View style={styles.overPage}>
          <View style={[styles.progress, { width: `${progress * 100}%` }]} />
        </View>
      )}
      <SectionFrame hasFailed={hasFailed} onRetry={() => setHasFailed(false)}>
        <RefreshableWebView
          uri={url}
          stayWithinApp
          onExternalLinkOpened={closeScreen}
          onLoadProgress={setProgress}
          onLoadEnd={() => setHasLoaded(true)}
          onLoadError={() => setHasFailed(true)}
          onNavStateChanged={closeIfReached}
        />
      </SectionFrame>
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  // Without a height, so that the page doesn't move when the bar goes.
  overPage: { height: 0, zIndex: 1 },
  progress: { height: 1.5, backgroundColor: Colors.LightPrimary },
});
