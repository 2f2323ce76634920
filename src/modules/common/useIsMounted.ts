import { useEffect, useRef, type RefObject } from 'react';

/** For callbacks that outlive their component, such as the response to a request. */
export function useIsMounted(): Readonly<RefObject<boolean>> {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
