/*
 * Turns the record of a setting into a list row, and tracks presses on it. A record with `onPress`
 * becomes a button; one without gets a plain wrapper, so that a control in its hint stays usable.
 */
import { StyleSheet } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, MenuListItem } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import type { SettingsActions, SettingsRowRecord } from './settingsGroups';

type Props = { row: SettingsRowRecord; iconColor?: ThemedColor; actions: SettingsActions };

export function SettingsRow({ row, iconColor, actions }: Props) {
  const { t } = useTranslation();
  // The arrow follows from `onPress` unless the record says otherwise, so `onPress` must be
  // unpacked first. `Hint` gets a capital because JSX takes lower-case names for built-in
  // elements.
  const { icon, hint: Hint, onPress, hasArrow = onPress !== undefined } = row;
  const title = t(row.title);
  // Without an `onPress` the press is only tracked. The tracked title is the translated one, so it
  // varies with the language.
  const press = () => {
    onPress?.(actions);
    EventTracking.trackEvent('ScreenInteracted', { interactionType: 'SettingsRow', interactionFeatures: { title } });
  };
  const item = (
    <MenuListItem
      label={title}
      leftIcon={icon && <Icon name={icon} color={iconColor} />}
      hint={Hint && <Hint />}
      rightIcon={hasArrow && <Icon name="chevronRight" size={20} color={ThemedColors.iconLinkEditorDefault} />}
      hasBorder={false}
      onPress={onPress && press}
    />
  );
  if (onPress) return item;
  return (
    // Not a button, or a screen reader couldn't reach the control inside.
    <Pressable accessible={false} focusable={false} onPress={press} style={styles.still}>
      {item}
    </Pressable>
  );
}

const styles = StyleSheet.create({ still: { cursor: 'auto' } });
