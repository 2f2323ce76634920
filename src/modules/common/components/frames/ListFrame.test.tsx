import '@shopify/flash-list/jestSetup';
import { render } from '@testing-library/react-native';
import { useIsListBusy } from './listBusy';
import { ListFrame } from './ListFrame';

test('the first rows render while the list is busy, so that their requests and hidden buttons come later', async () => {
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
