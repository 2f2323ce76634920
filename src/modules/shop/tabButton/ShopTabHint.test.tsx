import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { DeepLinking } from '@/navigation/deepLinks/DeepLinking';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { linkBookOf } from '../../../../service/areas/links/books';
import { hints } from '../shared/hints';

test('the hint waits for the first link, and goes however the shop is opened', async () => {
  const user = 'ines@example.com';
  await AsyncStorage.removeItem(hints.tabTooltip.key);
  const { service } = await renderApp({
    user,
    prepare({ controls }) {
      controls.setShop({ onboardingTabBadge: 'CREATE_YOUR_SHOP' });
      const account = controls.world.people.userByKey(user)?.selectedAccount;
      if (account) linkBookOf({ world: controls.world, account }).active.length = 0;
    },
  });
  await waitFor(() => expect(service.controls.sent({ operation: 'GetCommerceStoreSettings' })).toHaveLength(1));
  await navigate(RootRoutes.AddNewLink, undefined);
  await fireEvent.changeText(await screen.findByLabelText('URL or App'), 'example.com/first');
  expect(screen.queryByText('Build your Shop', { includeHiddenElements: true })).toBeNull();
  await press('Add Link');
  expect(await screen.findByText('Build your Shop')).toBeOnTheScreen();

  await DeepLinking.navigate('corvessa://shop');
  await waitFor(() => expect(screen.queryByText('Build your Shop')).toBeNull());
  expect(await AsyncStorage.getItem(hints.tabTooltip.key, '')).toBe('true');
});
