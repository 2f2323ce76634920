/*
 * Shows one web page under a modal header, and closes the screen in three ways. The close button
 * records an event first, an opened external link closes it directly, and a page URL that starts
 * with `autoCloseUrl` closes it through `useAutoClose`, after a short delay.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { hostForDisplay, withoutQuery } from '@/core/urls';
import { EventTracking } from '@/eventTracking/EventTracking';
import { ModalHeader, ModalStatusBar, useCloseScreen, WebPage, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAutoClose } from './useAutoClose';

/** The in-app browser: one page, and whatever it leads to. */
export default function WebviewScreenView({ route }: ScreenProps<typeof RootRoutes.Webview>) {
  // The default replaces only an undefined title. An empty one stays empty, and the header then
  // gets undefined instead of the host.
  const { url, title = hostForDisplay(url), autoCloseUrl, presentation } = route.params;
  const styles = useThemedStyleSheet(themedStyles);
  const closeScreen = useCloseScreen();
  const closeIfReached = useAutoClose(autoCloseUrl);

  function close() {
    // Reads the title from the params, so a page headed by its host is recorded as "Webview".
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
      <WebPage url={url} onExternalLinkOpened={closeScreen} onNavStateChanged={closeIfReached} />
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });
