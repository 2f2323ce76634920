import { useEffect, useState } from 'react';
import { useCloseScreen } from '@/modules/common';
import type { PageState } from '@/platform/WebView.types';

/** Lets the page that was reached show for a moment. */
const DELAY_MS = 500;

/** Closes the screen once its page reaches a URL that starts with `prefix`. */
export function useAutoClose(prefix: string | undefined): (page: Pick<PageState, 'url'>) => void {
  const closeScreen = useCloseScreen();
  const [isReached, setIsReached] = useState(false);

  useEffect(() => {
    if (!isReached) return undefined;
    const timer = setTimeout(closeScreen, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReached, closeScreen]);

  return ({ url }) => {
    if (prefix && url.startsWith(prefix)) setIsReached(true);
  };
}
