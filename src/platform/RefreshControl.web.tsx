/*
 * Wraps scrollable content and shows a spinner above it that grows as the user pulls. While a
 * refresh is possible, an effect attaches the DOM listeners of `listenForPulls`, which report the
 * pull distance to React state and call the refresh on release. Once `refreshing` is set the
 * listeners go, and the spinner stays at full height until it is cleared.
 */
import { useEffect, useRef, useState, type ComponentRef, type PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

/** Pull distance, in points, from which releasing triggers a refresh. */
const REFRESH_THRESHOLD = 72;

/** Pull to refresh for browsers, which lack it: drag down by touch, or scroll the wheel up, while at the top. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const container = useRef<ComponentRef<typeof View>>(null);
  const refresh = useRef(onRefresh);
  // The ref always holds the latest callback, so a new `onRefresh` function doesn't force the
  // listeners to be attached again in the middle of a pull.
  refresh.current = onRefresh;
  const [pulled, setPulled] = useState(0);
  const isReady = enabled && !refreshing && onRefresh !== undefined;

  useEffect(() => {
    const element: unknown = container.current;
    if (!isReady || !(element instanceof HTMLElement)) return;
    return listenForPulls(element, setPulled, () => refresh.current?.());
  }, [isReady]);

  const height = refreshing ? REFRESH_THRESHOLD : Math.min(pulled, REFRESH_THRESHOLD);
  return (
    <View ref={container} style={style}>
      {height > 0 && (
        <View style={[styles.indicator, { height, opacity: height / REFRESH_THRESHOLD }]}>
          <ActivityIndicator
            color={tintColor}
            animating={refreshing || pulled >= REFRESH_THRESHOLD}
            hidesWhenStopped={false}
          />
        </View>
      )}
      {children}
    </View>
  );
}

function listenForPulls(container: HTMLElement, onPull: (distance: number) => void, refresh: () => void): () => void {
  let start: number | undefined;
  let distance = 0;
  let wheelEndTimer: ReturnType<typeof setTimeout> | undefined;
  const controller = new AbortController();
  const passive = { passive: true, signal: controller.signal };

  // The indicator is rendered before the children, so the last direct `div` is taken as the
  // scroller. Without one, the content counts as being at the top.
  const isAtTop = () => (container.querySelector(':scope > div:last-child')?.scrollTop ?? 0) <= 0;
  const pullTo = (next: number) => onPull((distance = Math.max(0, next)));
  const release = () => {
    if (distance >= REFRESH_THRESHOLD) refresh();
    start = undefined;
    pullTo(0);
  };

  container.addEventListener(
    'touchstart',
    ({ touches }) => (start = isAtTop() ? touches[0]?.clientY : undefined),
    passive,
  );
  container.addEventListener(
    'touchmove',
    ({ touches, defaultPrevented }) => {
      // Something inside, such as a dragged row, has taken the touch.
      if (defaultPrevented) start = undefined;
      // Halving gives resistance: a drag of 144 reaches the threshold of 72. Upward drags are
      // negative and `pullTo` clamps them to 0.
      pullTo(start === undefined ? 0 : ((touches[0]?.clientY ?? start) - start) / 2);
    },
    passive,
  );
  container.addEventListener('touchend', release, passive);
  container.addEventListener('touchcancel', () => pullTo(0), passive);
  container.addEventListener(
    'wheel',
    ({ deltaY }) => {
      if (deltaY >= 0 || !isAtTop()) return;
      // Scrolling up has a negative `deltaY`, so this adds to the pull: three events of -100 give
      // 25, 50 and 75, which passes the threshold.
      pullTo(distance - deltaY / 4);
      clearTimeout(wheelEndTimer);
      // A wheel has no release event, so 160 ms without another step counts as one.
      wheelEndTimer = setTimeout(release, 160);
    },
    passive,
  );
  // Aborting removes all the listeners through their shared signal. The timer isn't covered by it
  // and could still trigger a refresh, so it is cleared separately.
  return () => {
    controller.abort();
    clearTimeout(wheelEndTimer);
    onPull(0);
  };
}

const styles = StyleSheet.create({ indicator: { alignItems: 'center', justifyContent: 'center' } });
