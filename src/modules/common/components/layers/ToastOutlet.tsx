import { useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { createStore, useStore } from 'zustand';
import { createPortalHost, Portal, PortalOutlet, type PortalHost } from './Portal';

/** In mount order, which is also how native windows and overlays stack. */
const outlets = createStore<readonly PortalHost[]>(() => []);

/** A place for the toast. Every native window or overlay has one, since it would cover a toast rendered below it. */
export function ToastOutlet() {
  const [host] = useState(createPortalHost);
  useLayoutEffect(() => {
    outlets.setState((hosts) => [...hosts, host], true);
    return () => outlets.setState((hosts) => hosts.filter((other) => other !== host), true);
  }, [host]);
  return <PortalOutlet host={host} />;
}

/** Renders its children in the topmost outlet. They remount when another outlet gets on top. */
export function ToastPortal({ children }: PropsWithChildren) {
  const host = useStore(outlets, (hosts) => hosts.at(-1));
  return host && <Portal host={host}>{children}</Portal>;
}
