import { useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { LoadingView, type LoaderType } from './loaders/LoadingView';

type Props = {
  children: ReactNode;
  placeholder?: ReactElement;
  renderPlaceholder?: () => ReactElement;
  loaderType?: LoaderType;
};

/** Defers heavy content until the JS thread is idle, so it doesn't slow down the screen transition. */
export function RenderAfterInteractions({ children, placeholder, renderPlaceholder, loaderType }: Props) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    let isUnmounted = false;
    whenIdle(() => !isUnmounted && setIsReady(true));
    return () => {
      isUnmounted = true;
    };
  }, []);
  if (isReady) return children;
  return placeholder ?? renderPlaceholder?.() ?? <LoadingView loaderType={loaderType} />;
}

function whenIdle(run: () => void): void {
  // Not every browser has requestIdleCallback.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: 1000 });
  else setTimeout(run, 350);
}
