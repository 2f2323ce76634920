/*
 * Shows `ListFrame` with growing pages, above a footer, and in its loading, empty and failed
 * states. The paged stories imitate requests with timers, while the others pass fixed props with
 * no rows.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { Button } from '../Button';
import { MenuListItem } from '../MenuListItem';
import { NoResults } from '../NoResults';
import { ListFrame } from './ListFrame';
import { ScreenFooter } from './ScreenFooter';

const meta: Meta<typeof ListFrame> = { component: ListFrame, parameters: { layout: 'fullscreen' } };
export default meta;

type Story = StoryObj<typeof ListFrame>;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/**
 * Each page adds 20 rows, from 20 up to 100. At 100 `onNextPage` becomes undefined, which marks
 * the last page. A refresh goes back to 20, so paging can start again. Both callbacks return their
 * promise, so that the list knows when to hide its spinner.
 */
function PagedList() {
  const [count, setCount] = useState(20);
  return (
    <ListFrame
      data={numbers(count)}
      renderItem={({ item }) => <MenuListItem label={`Row ${item}`} />}
      onRefresh={() => wait(1000).then(() => setCount(20))}
      onNextPage={count < 100 ? () => wait(700).then(() => setCount(count + 20)) : undefined}
    />
  );
}

export const Pages: Story = { render: () => <PagedList /> };
export const WithFooter: Story = {
  render: () => (
    <>
      <PagedList />
      <ScreenFooter>
        <Button fullWidth title="Save" />
      </ScreenFooter>
    </>
  ),
};
export const Loading: Story = { args: { data: [], renderItem: () => null, isLoading: true } };
export const Empty: Story = { args: { data: [], renderItem: () => null, ListEmptyComponent: <NoResults /> } };
export const Failed: Story = {
  args: { data: [], renderItem: () => null, hasFailed: true, errorText: "We're having issues loading your links" },
};
