/*
 * Shows `DragList` with generated links and collections: alone, flat, loaded in pages, and nested
 * in a screen frame or a sheet. `makeItems` builds the data, `List` holds it in state and applies
 * each move to it, and `Row` draws an item with its grip. The nested stories go through `Section`,
 * which puts other content around the list so that auto-scrolling has something to scroll past.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { Alert } from '../Alert';
import { BottomSheet } from '../bottomSheet/BottomSheet';
import type { BottomSheetHandle } from '../bottomSheet/BottomSheetModalWrapper';
import { Button } from '../Button';
import { Switch } from '../controls/Switch';
import { ScreenFrame } from '../frames/ScreenFrame';
import { IconButton } from '../IconButton';
import { SwipeRow } from '../SwipeRow/SwipeRow';
import { DragGrip } from './DragGrip';
import { DragList } from './DragList';
import { applyMove, type Move } from './dragRules';

const meta: Meta<typeof DragList> = { component: DragList, parameters: { layout: 'fullscreen' } };
export default meta;

type Story = StoryObj<typeof DragList>;
type Item = { id: string; title: string; note?: string; members?: Item[] };

const keyOf = (item: Item) => item.id;
const membersOf = (item: Item) => item.members;
const titleOf = (item: Item) => item.title;
/**
 * Returns a copy, as the collection is part of React state and must not be changed in place.
 */
const withMembers = (collection: Item, members: Item[]) => ({ ...collection, members });

const titles = ['My new song', 'Watch the video', 'Tour dates', 'Merch', 'Newsletter', 'Behind the scenes'];

/**
 * The content depends on the number alone, so the same range gives the same items each time.
 * Numbers 2, 11 and 20 become collections of three, 4 and 13 become empty ones, and of the rest
 * each multiple of 5 gets a note. The collection checks come first: 20 is a multiple of 5 but gets
 * no note.
 */
function makeItems(start: number, count: number): Item[] {
  return Array.from({ length: count }, (_, place) => {
    const number = start + place;
    const id = String(number);
    const item = { id, title: `${titles[number % titles.length]} ${number + 1}` };
    if (number % 9 === 4) return { ...item, title: `Collection ${number + 1}`, members: [] };
    if (number % 9 !== 2) return number % 5 === 0 ? { ...item, note: 'Scheduled for next Friday' } : item;
    // Member ids are prefixed with the collection's id, as in `2.0`, because rows are keyed by id
    // across all collections.
    const members = ['Spotify', 'Apple Music', 'Bandcamp'].map((title, member) => ({ id: `${id}.${member}`, title }));
    return { ...item, title: `Collection ${number + 1}`, members };
  });
}

/**
 * `count` is the full size. With a `pageSize`, the list starts with one page and offers to load
 * more while it holds fewer items than `count`. Turn `canRefresh` off inside another scroll view,
 * as `DragList` throws if it gets `onRefresh` there.
 */
type ListProps = { count: number; isFlat?: boolean; pageSize?: number; canRefresh?: boolean };

function List({ count, isFlat = false, pageSize, canRefresh = true }: ListProps) {
  const [items, setItems] = useState(() => makeItems(0, pageSize ?? count));
  const move = useCallback((change: Move<Item>) => {
    // Works on the latest state rather than on captured items, which lets the callback stay the
    // same for the component's lifetime.
    setItems((former) => applyMove(former, change, { keyOf, membersOf }, withMembers));
  }, []);
  const loadMore = async () => {
    // Stands for a network request, so that the loading state can be seen.
    await new Promise((resolve) => setTimeout(resolve, 400));
    setItems((former) => [...former, ...makeItems(former.length, pageSize ?? 0)]);
  };
  // A flat list withholds both `membersOf` and the row's count. The data still has collections,
  // but they are drawn and dragged like plain links.
  return (
    <DragList
      items={items}
      keyOf={keyOf}
      membersOf={isFlat ? undefined : membersOf}
      titleOf={titleOf}
      onMove={move}
      onNextPage={pageSize && items.length < count ? loadMore : undefined}
      onRefresh={canRefresh ? () => new Promise((resolve) => setTimeout(resolve, 800)) : undefined}
      sideSpacing={Spacing.MD}
      contentContainerStyle={{ paddingTop: Spacing.MD }}
      ListHeaderComponent={pageSize ? <AddButton /> : undefined}
      testID="drag-list"
      renderItem={({ item }) => (
        <Row id={item.id} title={item.title} note={item.note} count={isFlat ? undefined : item.members?.length} />
      )}
    />
  );
}

const Section = ({ isFlat }: { isFlat?: boolean }) => (
  <>
    <View style={{ paddingHorizontal: Spacing.MD, paddingTop: Spacing.MD }}>
      <Alert type="info" title="Other content" message="It scrolls along when a row is dragged to an edge." />
    </View>
    <List count={14} isFlat={isFlat} canRefresh={false} />
    <AddButton />
  </>
);

/**
 * Kept outside the component so that each render passes the same array.
 */
const snapPoints = ['50%', '85%'] as const;

function ListInSheet() {
  const sheet = useRef<BottomSheetHandle>(null);
  // The sheet can only be presented after mounting, when its ref is filled.
  useEffect(() => sheet.current?.present(), []);
  return (
    <BottomSheet ref={sheet} snapPoints={snapPoints} index={1}>
      <Section isFlat />
    </BottomSheet>
  );
}

const AddButton = () => (
  <View style={{ paddingHorizontal: Spacing.MD, paddingBottom: Spacing.MD }}>
    <Button title="Add a link" fullWidth />
  </View>
);

/**
 * Takes plain values instead of the item, so `memo` can skip unchanged rows although `List`
 * creates a new `renderItem` on each render.
 */
const Row = memo(function Row({
  id,
  title,
  note,
  count,
}: {
  id: string;
  title: string;
  note?: string;
  count?: number;
}) {
  const styles = useThemedStyleSheet(themedStyles);
  const [isOn, setIsOn] = useState(true);
  // Compares with undefined because 0 is a valid count: an empty collection must still look like
  // one and say `0 links`.
  const isCollection = count !== undefined;
  const content = (
    <View testID={`row ${id}`} style={[styles.row, !isCollection && styles.card]}>
      <DragGrip title={title} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {isCollection && <Text style={styles.note}>{count === 1 ? '1 link' : `${count} links`}</Text>}
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
      <Switch size="small" value={isOn} onValueChange={setIsOn} aria-label={title} />
    </View>
  );
  // Only links can be swiped. A collection is returned without the `SwipeRow` and without the card
  // background.
  if (isCollection) return content;
  return (
    <SwipeRow id={id} actionsWidth={72} style={styles.swipeRow} actions={(close) => <ArchiveButton onPress={close} />}>
      {content}
    </SwipeRow>
  );
});

/**
 * Pressing it just closes the swiped row; the story's items stay as they are.
 */
function ArchiveButton({ onPress }: { onPress: () => void }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.actions}>
      <IconButton icon={<Icon name="archive" size={20} />} onPress={onPress} aria-label="Archive" />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  swipeRow: { borderRadius: BorderRadiuses.MD },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, padding: Spacing.SMD, minHeight: 64 },
  card: { backgroundColor: ThemedColors.container, borderRadius: BorderRadiuses.MD },
  texts: { flex: 1, gap: Spacing.XXS },
  title: ThemedFonts.LinkBlockTitle,
  note: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  actions: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

export const Nested: Story = { render: () => <List count={14} /> };
export const OneLevel: Story = { render: () => <List count={14} isFlat /> };
/**
 * Starts with 10 items and stops offering pages at 60, after five loads.
 */
export const PageByPage: Story = { render: () => <List count={60} pageSize={10} /> };
export const InScreenFrame: Story = {
  render: () => (
    <ScreenFrame>
      <Section />
    </ScreenFrame>
  ),
};
export const InSheet: Story = { render: () => <ListInSheet /> };
/**
 * Not nested, so the rows are virtualized. Inside a frame all of them would be rendered.
 */
export const ThousandRows: Story = { render: () => <List count={1000} /> };
