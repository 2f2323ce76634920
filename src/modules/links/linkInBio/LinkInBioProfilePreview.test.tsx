/*
 * Checks that a preview which failed to load comes back after a visit to another tab. The preview
 * is mounted in a real tab navigator, because the retry depends on the focus events that the
 * navigator sends.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/i18n/language';
import { platform } from '@/platform/device';
import { LinkInBioProfilePreview } from './LinkInBioProfilePreview';

const Tabs = createBottomTabNavigator();

/**
 * Tab bar items have a different accessibility role on each platform, so the queries need the
 * matching one.
 */
const tabRole = { ios: 'button', android: 'tab' }[platform];

/**
 * Undefined when no web view is rendered, which is how the test recognises the fallback.
 */
const page = () => screen.container.queryAll(({ type }) => type === 'WebView')[0];

test('a page that failed to load is retried when the tab regains focus', async () => {
  await changeLanguage('en');
  await render(
    <NavigationContainer>
      <Tabs.Navigator>
        <Tabs.Screen name="Bio">{() => <LinkInBioProfilePreview url="https://corvessa.com/maya" />}</Tabs.Screen>
        <Tabs.Screen name="Shop">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  const webView = page();
  expect(webView?.props.source).toMatchObject({ headers: { 'enable-preview-mode': 'true' } });
  if (webView) await fireEvent(webView, 'error');
  expect(page()).toBeUndefined();

  await fireEvent.press(screen.getByRole(tabRole, { name: /Shop/ }));
  await fireEvent.press(screen.getByRole(tabRole, { name: /Bio/ }));
  expect(page()).toBeDefined();
});
