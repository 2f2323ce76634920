/*
 * Shows the popup menu and the tooltip as full-screen stories. The menu screen has two triggers
 * that share one list of actions and one result text: one at the upper right and one at the lower
 * edge, so that the menu has to open in different directions. The tooltip screen points at a
 * button near the right edge, which also brings the tooltip back after it was dismissed.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { Button } from '../Button';
import { PopupMenu, type MenuAction } from './PopupMenu';
import { TooltipOverlay } from './TooltipOverlay';

const meta: Meta = { title: 'Popups', parameters: { layout: 'fullscreen' } };
export default meta;

/**
 * Covers the variants of a row: a long title that is limited to one line, a disabled action and a
 * destructive one.
 */
const actions: MenuAction[] = [
  { id: 'hide', title: 'Hide collection', icon: 'eyeOff' },
  { id: 'move', title: 'Move to another collection of yours', icon: 'folder' },
  { id: 'restore', title: 'Restore', icon: 'refresh', isDisabled: true },
  { id: 'delete', title: 'Delete', icon: 'trash', isDestructive: true },
];

function MenuScreen() {
  // Receives the action's id, not its title, so the text becomes "delete was selected", for
  // example.
  const [selected, setSelected] = useState('Nothing');
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={{ padding: 16, flex: 1, justifyContent: 'space-between' }}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Text style={styles.text}>{selected} was selected</Text>
        <PopupMenu actions={actions} onSelect={setSelected} testID="menu">
          <Icon name="more" />
        </PopupMenu>
      </View>
      <PopupMenu actions={actions} onSelect={setSelected} testID="low-menu">
        <Text style={styles.text}>At the lower edge</Text>
      </PopupMenu>
    </View>
  );
}

export const Menu: StoryObj = { render: () => <MenuScreen />, parameters: { pressFirst: 'More' } };

function TooltipScreen() {
  const styles = useThemedStyleSheet(themedStyles);
  // Sits on a wrapping `View`, because the tooltip measures a view and not a `Button`.
  const target = useRef<ComponentRef<typeof View>>(null);
  const [isShown, setIsShown] = useState(false);
  // Effects run after the commit, so the target's ref is already set when the tooltip first
  // renders.
  useEffect(() => setIsShown(true), []);
  return (
    <View style={{ padding: 16, alignItems: 'flex-end' }}>
      <View ref={target}>
        <Button title="Share" onPress={() => setIsShown(true)} />
      </View>
      <TooltipOverlay
        targetView={target}
        isTooltipShown={isShown}
        onOverlayDismiss={() => setIsShown(false)}
        tipColor={ThemedColors.neutral}
      >
        <Text style={styles.tooltip}>Share your shop with your audience, and earn with every sale.</Text>
      </TooltipOverlay>
    </View>
  );
}

export const Tooltip: StoryObj = { render: () => <TooltipScreen /> };

/**
 * The tooltip's content is a row, in which a long text has to shrink to wrap instead of running
 * over the edge.
 */
const themedStyles = ThemedStyleSheet.create({
  text: ThemedFonts.P1,
  tooltip: { ...ThemedFonts.P1, flexShrink: 1, color: ThemedColors.textOnLightContainer },
});
