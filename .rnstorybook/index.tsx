import { useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { CatalogueProviders } from '@/modules/common/catalogue/CatalogueProviders';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';
import { view } from './storybook.requires';

const StoryBrowser = view.getStorybookUI({
  storage: { getItem: (key) => AsyncStorage.getItem(key, null), setItem: AsyncStorage.setItem },
});

/** The Storybook UI for the kit's components. Catalogue builds render it in place of the app. */
export function ComponentCatalogueRoot() {
  // Storybook's background follows the device's colour scheme, so the stories must too.
  const colorScheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  useEffect(() => useColorSchemeStore.setState({ colorScheme }), [colorScheme]);
  return (
    <CatalogueProviders>
      <StoryBrowser />
    </CatalogueProviders>
  );
}

// In builds without the catalogue, this default export is replaced with an empty component.
export default ComponentCatalogueRoot;
