/*
 * Checks two promises of `ListFrame`: its first rows see a busy list that later settles, and a
 * rejected refresh ends in an error toast.
 */
import '@shopify/flash-list/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
import { Toast } from '@/core/handles/toast';
import { useIsListBusy } from './listBusy';
import { ListFrame } from './ListFrame';

test('the first rows render while the list is busy, so that their requests and hidden buttons come later', async () => {
  // A set keeps distinct values in the order they first came, so the result shows busy first, then
  // idle, however often the row renders.
  const seen = new Set<boolean>();
  function Row() {
    seen.add(useIsListBusy());
    return null;
  }
  const list = (data: string[]) => <ListFrame data={data} isLoading={data.length === 0} renderItem={() => <Row />} />;

  const { rerender } = await render(list([]));
  await rerender(list(['first']));
  expect([...seen]).toEqual([true, false]);
});

test('a failed refresh is reported', async () => {
  const show = jest.spyOn(Toast, 'show').mockReturnValue();
  await render(<ListFrame data={['first']} renderItem={() => null} onRefresh={() => Promise.reject(new Error())} />);
  // Calls the handler directly, as no real pull gesture happens here.
  const list = screen.container.queryAll(({ props }) => props.refreshControl)[0];
  await act(() => list?.props.refreshControl.props.onRefresh());
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }));
});
