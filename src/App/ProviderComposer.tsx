import type { ComponentType, PropsWithChildren, ReactNode } from 'react';

/** A provider, optionally with its props. */
type Entry<Properties> = ComponentType<PropsWithChildren> | [ComponentType<PropsWithChildren<Properties>>, Properties];

/** Nests the content in the providers, the first one outermost. */
export function ProviderComposer<Properties extends object>({
  providers = [],
  children,
}: PropsWithChildren<{ providers?: Entry<Properties>[] }>): ReactNode {
  return providers.reduceRight(surround, children);
}

function surround<Properties extends object>(content: ReactNode, Provider: Entry<Properties>): ReactNode {
  if (!Array.isArray(Provider)) return <Provider>{content}</Provider>;
  const [Configured, properties] = Provider;
  return <Configured {...properties}>{content}</Configured>;
}
