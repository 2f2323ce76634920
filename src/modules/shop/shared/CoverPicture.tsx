import { useState, type ReactNode } from 'react';
import { RemoteImage } from '@/platform/RemoteImage';

type Props = {
  uri: string | null;
  /** Shows without a picture, or if it can't be loaded. */
  children: ReactNode;
};

/** A picture that fills its container, which clips it. */
export function CoverPicture({ uri, children }: Props) {
  const [failedUri, setFailedUri] = useState<string>();
  if (!uri || uri === failedUri) return children;
  return <RemoteImage uri={uri} width="100%" height="100%" fit="cover" onError={() => setFailedUri(uri)} />;
}
