// This is a separate entry point, so it needs the same side-effect imports as index.ts.
// oxlint-disable-next-line no-restricted-imports
import 'expo';
import 'react-native-gesture-handler';
import { useSyncExternalStore } from 'react';
import { AppRegistry, Text, View } from 'react-native';
import { loadFonts } from '@/platform/fonts';
import { runInBrowser } from '@/platform/page';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CatalogueProviders } from './CatalogueProviders';
import { stories } from './stories';

/** Renders the story named in the URL's hash: `#Alert/Basic` or `#Alert/Basic/dark`. Without one, lists all stories. */
function StoryPage() {
  const styles = useThemedStyleSheet(themedStyles);
  // The browser may percent-encode the hash, while ids are plain text. The snapshot is a string,
  // so the page renders again only when its value changes.
  const hash = useSyncExternalStore(subscribeToHash, () => decodeURIComponent(window.location.hash.slice(1)));
  // After the id must come a slash or the end. For `Alert/Basic`, the hash `Alert/Basic/dark`
  // leaves `/dark` and matches, but `Alert/Basics` leaves `s` and doesn't.
  const story = stories.find(({ id }) => hash.startsWith(id) && /^(\/|$)/.test(hash.slice(id.length)));
  // An unknown id leads here too. The list has one id per line.
  if (!story) return <Text testID="stories">{stories.map(({ id }) => `${id}\n`)}</Text>;
  // The key remounts everything when the hash changes, so no state, open dialog or toast carries
  // over from one story to the next.
  return (
    <CatalogueProviders key={hash}>
      <View style={styles.page}>
        <View testID="story" style={story.isFullScreen ? styles.screen : styles.padded}>
          <story.Component />
        </View>
      </View>
      {story.pressFirst && (
        <Text testID="press-first" style={styles.hidden}>
          {story.pressFirst}
        </Text>
      )}
    </CatalogueProviders>
  );
}

/**
 * Defined outside the component, because a new function in each render would make React subscribe
 * again each time.
 */
function subscribeToHash(notify: () => void): () => void {
  const onHashChange = () => {
    // Set before `notify`, so that the next story already renders in its own scheme. A hash
    // without `/dark` at its end resets to light.
    useColorSchemeStore.setState({ colorScheme: window.location.hash.endsWith('/dark') ? 'dark' : 'light' });
    notify();
  };
  // The hash that the page opens with fires no `hashchange` event, so its scheme is applied here.
  onHashChange();
  window.addEventListener('hashchange', onHashChange);
  return () => window.removeEventListener('hashchange', onHashChange);
}

/**
 * `hidden` keeps the label of the button to press in the document without showing it in the story.
 */
const themedStyles = ThemedStyleSheet.create({
  page: { flex: 1, backgroundColor: ThemedColors.container },
  padded: { padding: Spacing.MD, backgroundColor: ThemedColors.container },
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  hidden: { display: 'none' },
});

// Nothing renders until the fonts have loaded, so a story isn't laid out with the widths of a
// fallback font.
void loadFonts().then(() => {
  AppRegistry.registerComponent('admin', () => StoryPage);
  runInBrowser('admin');
});
