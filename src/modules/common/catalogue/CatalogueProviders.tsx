/*
 * Nests the app-wide providers around `children`, so that a component can render outside the app's
 * own screens. Gestures and safe areas are outermost, then keyboard, locale and texts, and then
 * toasts and dialogs around the layer host. The sheet stage and the loading overlay take no
 * children: they stand beside the layer host.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LocaleProvider } from '@/core/locale';
import { I18nProvider } from '@/i18n/I18nProvider';
import { KeyboardProvider } from '@/platform/keyboard';
import { ActionSheetStage } from '../components/actionSheet/ActionSheetStage';
import { DialogProvider } from '../components/DialogProvider';
import { AppLayerHost } from '../components/layers/LayerHosts';
import { LoadingOverlay } from '../components/loaders/LoadingOverlay';
import { ToastProvider } from '../components/ToastProvider';

/** The providers that screens rely on (texts, sheets, dialogs, toasts), for stories and tests. */
export function CatalogueProviders({ children }: PropsWithChildren) {
  // The order matters: a provider can use the context of those around it, but not of those inside
  // it.
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <KeyboardProvider>
          <LocaleProvider>
            <I18nProvider>
              <ToastProvider>
                <DialogProvider>
                  <AppLayerHost>{children}</AppLayerHost>
                  <ActionSheetStage />
                  <LoadingOverlay />
                </DialogProvider>
              </ToastProvider>
            </I18nProvider>
          </LocaleProvider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/**
 * Without `flex: 1` the root would be only as tall as its content, and a story that fills its
 * parent would collapse.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
