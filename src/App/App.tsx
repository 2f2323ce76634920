import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ErrorBoundary } from '@/modules/common';
import { DeepLinking } from '@/navigation/deepLinks/DeepLinking';
import { Navigation } from '@/navigation/Navigation';
import { showsCatalogue } from '@/platform/settings';
import { touchObserver } from '@/platform/touches';
import { AppStateUtils } from './AppStateUtils';
import { AppPromptManager } from './prompts/AppPromptManager';
import { ProviderComposer } from './ProviderComposer';
import { providers } from './providers';

const ComponentCatalogueRoot = lazy(() => import('../../.rnstorybook'));

/** Once per process: Android mounts the app again when it recreates the activity, as for another font size. */
let startup: Promise<void> | undefined;

/** The root component. It renders nothing during start-up, while the launch screen is still showing. */
export function App() {
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => void (startup ??= AppStateUtils.onAppStartup()).then(() => setHasStarted(true)), []);
  useEffect(() => (hasStarted ? DeepLinking.startListening() : undefined), [hasStarted]);
  if (!hasStarted) return null;
  if (showsCatalogue) {
    return (
      <Suspense>
        <ComponentCatalogueRoot />
      </Suspense>
    );
  }
  return (
    <GestureHandlerRootView {...touchObserver} style={styles.fill}>
      <ProviderComposer providers={providers}>
        <ErrorBoundary>
          <AppPromptManager>
            <Navigation />
          </AppPromptManager>
        </ErrorBoundary>
      </ProviderComposer>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
