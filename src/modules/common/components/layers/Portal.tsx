import { Fragment, useId, useLayoutEffect, type PropsWithChildren, type ReactNode } from 'react';
import { createStore, useStore, type StoreApi } from 'zustand';

/** The content of each mounted portal, in mount order. */
export type PortalHost = StoreApi<ReadonlyMap<string, ReactNode>>;

export const createPortalHost = (): PortalHost => createStore<ReadonlyMap<string, ReactNode>>(() => new Map());

/** Renders its children in the host's outlet, where they see the outlet's contexts. */
export function Portal({ host, children }: PropsWithChildren<{ host: PortalHost }>) {
  const id = useId();
  useLayoutEffect(() => host.setState((entries) => new Map(entries).set(id, children), true), [host, id, children]);
  useLayoutEffect(
    () => () => host.setState((entries) => new Map([...entries].filter(([key]) => key !== id)), true),
    [host, id],
  );
  return null;
}

export function PortalOutlet({ host }: { host: PortalHost }) {
  const entries = useStore(host);
  return Array.from(entries, ([id, content]) => <Fragment key={id}>{content}</Fragment>);
}
