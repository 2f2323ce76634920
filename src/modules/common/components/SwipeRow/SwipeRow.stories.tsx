/*
 * Lists three rows that reveal two buttons when swiped, and both buttons simply close their row
 * again. `Rows` keeps no state about which row is open: `SwipeRow` registers that in `openRow`,
 * which closes the previous row when another one opens. Each label also serves as key and id, so
 * the labels must differ.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../IconButton';
import { MenuListItem } from '../MenuListItem';
import { closeOpenRow } from './openRow';
import { SwipeRow } from './SwipeRow';

const meta: Meta<typeof SwipeRow> = { component: SwipeRow };
export default meta;

function Rows() {
  const styles = useThemedStyleSheet(themedStyles);
  // Does nothing on mount. `closeOpenRow` is returned as the cleanup, so it runs when the story is
  // left.
  useEffect(() => closeOpenRow, []);
  return (
    <View>
      {['Swipe me to the left', 'Then me: the other one closes', 'One row at most stands open'].map((label) => (
        <SwipeRow
          key={label}
          id={label}
          actionsWidth={120}
          actions={(close) => (
            <View style={styles.actions}>
              <IconButton icon={<Icon name="share" size={20} />} onPress={close} aria-label="Share" />
              <IconButton icon={<Icon name="archive" size={20} />} onPress={close} aria-label="Archive" />
            </View>
          )}
        >
          <View style={styles.row}>
            <MenuListItem label={label} />
          </View>
        </SwipeRow>
      ))}
    </View>
  );
}

export const ThreeRows: StoryObj<typeof SwipeRow> = { render: () => <Rows /> };

/**
 * The row needs a background, since the buttons lie under it and would show through during a
 * swipe. The actions stretch to fill the 120 given as `actionsWidth`.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { backgroundColor: ThemedColors.container },
  actions: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
