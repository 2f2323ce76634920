/*
 * Checks that `lazyScreen` recovers from a failed fetch when the user presses the retry button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CatalogueProviders } from '../catalogue/CatalogueProviders';
import { lazyScreen } from './lazyScreen';

test('a screen whose code could not be fetched is fetched again on retry', async () => {
  // The first call rejects and later ones resolve. The failed call leaves nothing stored in
  // `preload`, so the retry calls `load` again, which makes two calls in total.
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <Text>Here it is</Text> });
  const Screen = lazyScreen(load);
  await render(<Screen />, { wrapper: CatalogueProviders });
  await fireEvent.press(await screen.findByText('Try Again'));
  expect(await screen.findByText('Here it is')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});
