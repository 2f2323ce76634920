import { useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { CatalogueProviders } from '@/modules/common/catalogue/CatalogueProviders';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';
import { view } from './storybook.requires';

const StoryBrowser = view.getStorybookUI({
  storage: { getItem: (key) => AsyncStorage.getItem(key, null), setItem: AsyncStorage.setItem },
});

/** Every component of the kit by itself, with its states and notes. Development builds show it in place of the app. */
export function ComponentCatalogueRoot() {
  // The ground behind the stories follows the device, so they have to as well.
  const colorScheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  useEffect(() => useColorSchemeStore.setState({ colorScheme }), [colorScheme]);
  return (
    <CatalogueProviders>
      <StoryBrowser />
    </CatalogueProviders>
  );
}

// Builds without the catalogue get an empty component in place of this file's default.
export default ComponentCatalogueRoot;
