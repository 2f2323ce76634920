import type { PropsWithChildren } from 'react';
import { LoadingOverlay } from '@/modules/common';

/** Renders the app's one loading overlay above everything inside. */
export const LoadingOverlayProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <LoadingOverlay />
  </>
);
