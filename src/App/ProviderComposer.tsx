import type { ComponentType, PropsWithChildren, ReactNode } from 'react';

type Provider = ComponentType<PropsWithChildren>;

/** Nests the content in the providers, the first one outermost. */
export const ProviderComposer = ({
  providers = [],
  children,
}: PropsWithChildren<{ providers?: Provider[] }>): ReactNode =>
  providers.reduceRight((content, Surrounding) => <Surrounding>{content}</Surrounding>, children);
