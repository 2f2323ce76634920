/*
 * Checks that an amount with incomplete digit groups blocks the Confirm button, and that a
 * complete one reaches the filter store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { ShopSearchFilterStore } from '../ShopSearchFilterStore';

test('a price can only be confirmed once it is clear', async () => {
  await renderApp();
  await navigate(RootRoutes.ShopFilterByPrice, undefined);
  const field = await screen.findByTestId('FloatingInput_Minimum_TextInput');
  await fireEvent.changeText(field, '$1,00,0');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  // Groups of two digits before the last three are accepted: this is 100,000 dollars, or
  // 10,000,000 hundredths. The empty maximum becomes 0.
  await fireEvent.changeText(field, '$1,00,000');
  await press('Confirm');
  expect(ShopSearchFilterStore.getState().filters).toMatchObject({ minPrice: 10_000_000, maxPrice: 0 });
});
