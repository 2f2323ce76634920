// A page of its own starts as the app does.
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

/** One story by itself, named by the address: `#Alert/Basic` or `#Alert/Basic/dark`. Without a name, all of them by name. */
function StoryPage() {
  const styles = useThemedStyleSheet(themedStyles);
  const address = useSyncExternalStore(onAddressChange, () => decodeURIComponent(window.location.hash.slice(1)));
  const story = stories.find(({ id }) => address.startsWith(id) && /^(\/|$)/.test(address.slice(id.length)));
  if (!story) return <Text testID="stories">{stories.map(({ id }) => `${id}\n`)}</Text>;
  return (
    <CatalogueProviders key={address}>
      <View style={styles.page}>
        <View testID="story" style={story.isFullScreen ? styles.screen : styles.part}>
          <story.Component />
        </View>
      </View>
      {story.pressFirst && (
        <Text testID="press-first" style={styles.unseen}>
          {story.pressFirst}
        </Text>
      )}
    </CatalogueProviders>
  );
}

function onAddressChange(notify: () => void): () => void {
  const follow = () => {
    useColorSchemeStore.setState({ colorScheme: window.location.hash.endsWith('/dark') ? 'dark' : 'light' });
    notify();
  };
  follow();
  window.addEventListener('hashchange', follow);
  return () => window.removeEventListener('hashchange', follow);
}

const themedStyles = ThemedStyleSheet.create({
  page: { flex: 1, backgroundColor: ThemedColors.container },
  part: { padding: Spacing.MD, backgroundColor: ThemedColors.container },
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  unseen: { display: 'none' },
});

void loadFonts().then(() => {
  AppRegistry.registerComponent('admin', () => StoryPage);
  runInBrowser('admin');
});
