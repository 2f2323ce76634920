import { createContext, useState, type PropsWithChildren } from 'react';
import { createPortalHost, PortalOutlet, type PortalHost } from './Portal';

export const AppHostContext = createContext<PortalHost | undefined>(undefined);
export const ScreenHostContext = createContext<PortalHost | undefined>(undefined);

/** Renders modal sheets above the whole navigator. */
export function AppLayerHost({ children }: PropsWithChildren) {
  const [host] = useState(createPortalHost);
  return (
    <AppHostContext value={host}>
      <ScreenLayerHost>{children}</ScreenLayerHost>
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
