import { createContext, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsAppCovered } from './appCover';
import { createPortalHost, PortalOutlet, type PortalHost } from './Portal';

export const AppHostContext = createContext<PortalHost | undefined>(undefined);
export const ScreenHostContext = createContext<PortalHost | undefined>(undefined);

/** Renders modal sheets above the whole navigator. */
export function AppLayerHost({ children }: PropsWithChildren) {
  const [host] = useState(createPortalHost);
  const isCovered = useIsAppCovered();
  return (
    <AppHostContext value={host}>
      <View
        collapsable={false}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
        style={styles.fill}
      >
        <ScreenLayerHost>{children}</ScreenLayerHost>
      </View>
      <PortalOutlet host={host} />
    </AppHostContext>
  );
}

/** Renders non-modal sheets above one screen of the root stack, including its tab bar, and below later screens. */
export function ScreenLayerHost({ children }: PropsWithChildren) {
  const [host] = useState(createPortalHost);
  return (
    <ScreenHostContext value={host}>
      {children}
      <PortalOutlet host={host} />
    </ScreenHostContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
