import { useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { LoadingView, type LoaderType } from './loaders/LoadingView';

type Props = {
  children: ReactNode;
  placeholder?: ReactElement;
  renderPlaceholder?: () => ReactElement;
  loaderType?: LoaderType;
};

/** Holds back heavy content until the screen has slid in. */
export function RenderAfterInteractions({ children, placeholder, renderPlaceholder, loaderType }: Props) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    let isGone = false;
    whenIdle(() => !isGone && setIsReady(true));
    return () => {
      isGone = true;
    };
  }, []);
  if (isReady) return children;
  return placeholder ?? renderPlaceholder?.() ?? <LoadingView loaderType={loaderType} />;
}

function whenIdle(run: () => void): void {
  // Not every browser tells when it is idle.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: 1000 });
  else setTimeout(run, 350);
}
