import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { Colors } from '@/theme/Colors';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SectionFrame } from '../frames/SectionFrame';
import { RefreshableWebView } from './RefreshableWebView';

type Props = Pick<ComponentProps<typeof RefreshableWebView>, 'onExternalLinkOpened' | 'onNavStateChanged'> & {
  url: string;
};

/** A website, and whatever it leads to. A bar shows how far the first page has loaded. */
export function WebPage({ url, ...callbacks }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const [progress, setProgress] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <>
      {!hasLoaded && (
        <View style={styles.overPage}>
          <View style={[styles.progress, { width: `${progress * 100}%` }]} />
        </View>
      )}
      <SectionFrame hasFailed={hasFailed} onRetry={() => setHasFailed(false)}>
        <RefreshableWebView
          {...callbacks}
          uri={url}
          stayWithinApp
          onLoadProgress={setProgress}
          onLoadEnd={() => setHasLoaded(true)}
          onLoadError={() => setHasFailed(true)}
        />
      </SectionFrame>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // Without a height, so that the page doesn't move when the bar goes.
  overPage: { height: 0, zIndex: 1 },
  progress: { height: 1.5, backgroundColor: Colors.LightPrimary },
});
