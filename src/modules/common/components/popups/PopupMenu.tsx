/*
 * Shows a trigger that opens a modal list of actions beside it. A press measures the trigger, and
 * the resulting rectangle serves both as the open state and as the input for the menu's position.
 * Picking a row clears that rectangle, which unmounts the menu, and the caller hears of the chosen
 * id only after that. The menu's size is calculated from the number of actions rather than
 * measured, so it can be placed in its first render.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View, type HostInstance } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { platform } from '@/platform/device';
import { useInitialFocus } from '@/platform/focus';
import { noFocusRing } from '@/platform/focusRing';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconTable';
import { ModalLayer } from '../layers/ModalLayer';
import { PressableHighlight } from '../PressableHighlight';
import { raisedEdge } from '../raisedEdge';
import { placePopup } from './placePopup';
import { useAnchor, type Rect } from './useAnchor';

export type MenuAction<Id extends string = string> = {
  /**
   * Must be unique within a menu, since it is also the row's React key.
   */
  id: Id;
  title: string;
  icon?: IconName;
  isDestructive?: boolean;
  isDisabled?: boolean;
};

type Props<Id extends string> = {
  actions: readonly MenuAction<Id>[];
  onSelect: (id: Id) => void;
  /** The trigger. The menu handles its presses, so it receives no touches itself. */
  children: ReactNode;
  'aria-label'?: string;
  testID?: string;
};

/** A popup menu anchored to its trigger. */
export function PopupMenu<Id extends string>({
  actions,
  onSelect,
  children,
  'aria-label': ariaLabel,
  testID,
}: Props<Id>) {
  const { t } = useTranslation();
  const { ref, anchor, open, close } = useAnchor();
  const select = useSelectionAfterClosing(onSelect);
  return (
    <>
      <Pressable
        ref={ref}
        role="button"
        aria-label={ariaLabel ?? t('Global:more')}
        aria-expanded={anchor !== undefined}
        {...hitSlopProps(10)}
        onPress={open}
        testID={testID}
        style={({ pressed }) => pressed && staticStyles.pressed}
      >
        <View style={staticStyles.trigger}>{children}</View>
      </Pressable>
      {anchor && (
        <ModalLayer animationType="none" onBack={close}>
          <Pressable tabIndex={-1} aria-label={t('Global:close')} onPress={close} style={staticStyles.backdrop} />
          <Menu
            actions={actions}
            anchor={anchor}
            onSelect={(id) => {
              // React batches both updates into one render. That render drops the menu, and the
              // effect that reports the id runs after its commit.
              close();
              select(id);
            }}
          />
        </ModalLayer>
      )}
    </>
  );
}

/** Calls `onSelect` after the menu has unmounted and restored focus, so a dialog that it opens keeps the focus. */
function useSelectionAfterClosing<Id extends string>(onSelect: (id: Id) => void): (id: Id) => void {
  // This state belongs to the component that holds the trigger. In `Menu`, it would be lost on
  // closing, before the effect could run.
  const [selected, setSelected] = useState<Id>();
  // Calls the latest `onSelect` without being a dependency, so a new inline callback on each
  // render doesn't run the effect again.
  const notify = useEffectEvent(onSelect);
  useEffect(() => {
    if (selected === undefined) return;
    // Without this reset, picking "delete" twice in a row would leave the state unchanged the
    // second time, and `onSelect` wouldn't run. The extra effect run that the reset causes ends at
    // the check above.
    setSelected(undefined);
    notify(selected);
  }, [selected]);
  // Ids are strings, so the setter can't mistake one for an updater function.
  return setSelected;
}

type MenuProps<Id extends string> = Pick<Props<Id>, 'actions' | 'onSelect'> & { anchor: Rect };

// Android's titles start after a column of icons.
const menuWidth = { ios: 250, android: 280 }[platform];
/**
 * Shared by the row's style and the calculation of the menu's height, which must agree. Rows keep
 * this height at any font scale.
 */
const rowHeight = 48;
const iconSize = 20;

function Menu<Id extends string>({ actions, anchor, onSelect }: MenuProps<Id>) {
  const styles = useThemedStyleSheet(themedStyles);
  const screen = useWindowDimensions();
  // Undefined if all actions are disabled, and then no row asks for the focus.
  const firstEnabled = actions.find((action) => !action.isDisabled);
  const hasIconColumn = platform === 'android' && actions.some((action) => action.icon);
  // Grows with large fonts but never shrinks with small ones: on iOS, a font scale of 1.2 gives
  // 300, and 0.9 still gives 250. The screen's width less two margins is the upper limit.
  const width = Math.min(menuWidth * Math.max(1, screen.fontScale), screen.width - 2 * Spacing.MD);
  // Four actions take 192. On a screen 844 high the limit is 590.8, so 12 rows (576) fit and a
  // 13th makes the list scroll.
  const height = Math.min(actions.length * rowHeight, screen.height * 0.7);
  return (
    <Animated.View
      entering={FadeIn.duration(120)}
      role="menu"
      accessibilityViewIsModal
      style={[styles.menu, { width, height }, placePopup(anchor, { width, height }, screen)]}
    >
      <ScrollView bounces={false} style={styles.list}>
        {actions.map((action, index) => (
          <MenuRow
            key={action.id}
            {...action}
            isFirst={index === 0}
            isIndented={hasIconColumn && !action.icon}
            takesFocus={action === firstEnabled}
            onPress={() => onSelect(action.id)}
          />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

type RowProps = Omit<MenuAction, 'id'> & {
  isFirst: boolean;
  isIndented: boolean;
  takesFocus: boolean;
  onPress: () => void;
};

/**
 * The id is already bound into `onPress` by the menu, so a row doesn't need it.
 */
function MenuRow(props: RowProps) {
  const { title, icon, isDestructive = false, isDisabled = false, isFirst, isIndented, takesFocus, onPress } = props;
  const styles = useThemedStyleSheet(themedStyles);
  const row = useRef<HostInstance>(null);
  useInitialFocus(row, takesFocus);
  return (
    <PressableHighlight
      ref={row}
      role="menuitem"
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.row, platform === 'ios' && !isFirst && styles.line, isDisabled && styles.disabled]}
    >
      <Text
        numberOfLines={1}
        style={[styles.title, isIndented && styles.indented, isDestructive && styles.destructive]}
      >
        {title}
      </Text>
      {icon && (
        <Icon name={icon} size={iconSize} color={isDestructive ? ThemedColors.iconError : ThemedColors.iconDefault} />
      )}
    </PressableHighlight>
  );
}

/**
 * The backdrop fills the layer and is rendered before the menu, so it lies beneath it and catches
 * the presses beside it.
 */
const staticStyles = StyleSheet.create({
  trigger: { pointerEvents: 'none' },
  pressed: { opacity: 0.5 },
  backdrop: { ...StyleSheet.absoluteFill, ...noFocusRing },
});

/**
 * In a reversed row, `flex-end` is the left side in left-to-right layouts, so Android's icon and
 * title both start there. The title may shrink, which leaves room for the icon when the text is
 * long. A title without an icon is indented by the icon's size plus the row's gap, to line up with
 * the others.
 */
const themedStyles = ThemedStyleSheet.create({
  menu: {
    position: 'absolute',
    borderRadius: BorderRadiuses.SSM,
    backgroundColor: ThemedColors.container,
    ...raisedEdge,
    ...Shadows.Standard,
  },
  // Clips here rather than on the menu, where it would cut off the shadow.
  list: { borderRadius: BorderRadiuses.SSM, overflow: 'hidden' },
  row: {
    // Icons follow the title on iOS and precede it on Android.
    flexDirection: platform === 'ios' ? 'row' : 'row-reverse',
    justifyContent: platform === 'ios' ? 'space-between' : 'flex-end',
    alignItems: 'center',
    gap: Spacing.SMD,
    height: rowHeight,
    paddingHorizontal: Spacing.MD,
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ThemedColors.border },
  disabled: { opacity: 0.4 },
  title: { ...ThemedFonts.P1, flexShrink: 1 },
  indented: { marginLeft: iconSize + Spacing.SMD },
  destructive: { color: ThemedColors.textError },
});
