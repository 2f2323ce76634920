import { useEffect, useRef, useState, type ComponentRef, type PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

/** How far the content is pulled before letting go loads it anew. */
const enough = 72;

/** Browsers don't know the gesture: here a finger that pulls down at the top, or a wheel turned further up, does it. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const area = useRef<ComponentRef<typeof View>>(null);
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;
  const [pulled, setPulled] = useState(0);
  const isReady = enabled && !refreshing && onRefresh !== undefined;

  useEffect(() => {
    const element: unknown = area.current;
    if (!isReady || !(element instanceof HTMLElement)) return;
    return followPulls(element, setPulled, () => refresh.current?.());
  }, [isReady]);

  const height = refreshing ? enough : Math.min(pulled, enough);
  return (
    <View ref={area} style={style}>
      {height > 0 && (
        <View style={[styles.indicator, { height, opacity: height / enough }]}>
          <ActivityIndicator color={tintColor} animating={refreshing || pulled >= enough} hidesWhenStopped={false} />
        </View>
      )}
      {children}
    </View>
  );
}

function followPulls(area: HTMLElement, show: (distance: number) => void, refresh: () => void): () => void {
  let start: number | undefined;
  let distance = 0;
  let pause: ReturnType<typeof setTimeout> | undefined;
  const listening = new AbortController();
  const passive = { passive: true, signal: listening.signal };

  const isAtTop = () => (area.querySelector(':scope > div:last-child')?.scrollTop ?? 0) <= 0;
  const pullTo = (next: number) => show((distance = Math.max(0, next)));
  const letGo = () => {
    if (distance >= enough) refresh();
    start = undefined;
    pullTo(0);
  };

  area.addEventListener('touchstart', ({ touches }) => (start = isAtTop() ? touches[0]?.clientY : undefined), passive);
  area.addEventListener(
    'touchmove',
    ({ touches }) => start !== undefined && pullTo(((touches[0]?.clientY ?? start) - start) / 2),
    passive,
  );
  area.addEventListener('touchend', letGo, passive);
  area.addEventListener('touchcancel', () => pullTo(0), passive);
  area.addEventListener(
    'wheel',
    ({ deltaY }) => {
      if (deltaY >= 0 || !isAtTop()) return;
      pullTo(distance - deltaY / 4);
      clearTimeout(pause);
      pause = setTimeout(letGo, 160);
    },
    passive,
  );
  return () => {
    listening.abort();
    clearTimeout(pause);
    show(0);
  };
}

const styles = StyleSheet.create({ indicator: { alignItems: 'center', justifyContent: 'center' } });
