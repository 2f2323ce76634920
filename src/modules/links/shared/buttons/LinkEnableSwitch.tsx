import { Keyboard, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Switch, useChoice, type SwitchSizeValues } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { useUpdateLink } from '../changes/useUpdateLink';
import type { LinkMember } from '../Link';
import { hasUnsafeUrl, isGroup, isValid } from '../rules/linkRules';

/** The track of a link's visibility switch: a link that can't go live doesn't look live. */
export const LinkEnableSwitchColors = {
  Incomplete: { false: ThemedColors.inactive, true: ThemedColors.inactive },
  CompleteWithSafeUrl: { false: ThemedColors.inactive, true: ThemedColors.success },
  CompleteWithUnsafeUrl: { false: ThemedColors.inactive, true: ThemedColors.error },
};

type Props = {
  link: LinkMember;
  style?: StyleProp<ViewStyle>;
  size?: keyof typeof SwitchSizeValues;
  onValueChange?: (value: boolean) => void;
};

/** Shows a link on the page or hides it. The colour tells whether visitors can see it now, and safely. */
export function LinkEnableSwitch({ link, style, size = 'small', onValueChange }: Props) {
  const { updateLink } = useUpdateLink();
  const { id, type } = link;
  const { value: active, choose } = useChoice({
    recordId: id,
    saved: link.active,
    save: (value) => updateLink(id, { active: value }),
    hasOwnQueue: true,
  });
  const trackColor = LinkEnableSwitchColors[switchStateOf(link)];

  function toggle(value: boolean) {
    Keyboard.dismiss();
    onValueChange?.(value);
    choose(value);
  }

  return (
    <Switch
      testID={`switch-${type}-${id}`}
      accessibilityLabel={`Link Editor Switch - ${active ? 'ON' : 'OFF'}`}
      value={active}
      onValueChange={toggle}
      size={size}
      trackColor={trackColor}
      ios_backgroundColor={trackColor.false}
      thumbColor={ThemedColors.iconOnBackground}
      style={[styles.switch, style]}
    />
  );
}

/** What a collection holds doesn't count: its links have switches of their own. */
export function switchStateOf(link: LinkMember): keyof typeof LinkEnableSwitchColors {
  if (isGroup(link)) return 'CompleteWithSafeUrl';
  if (!isValid(link)) return 'Incomplete';
  return hasUnsafeUrl(link) ? 'CompleteWithUnsafeUrl' : 'CompleteWithSafeUrl';
}

// Whatever its size, it ends where the row's other contents end.
const styles = StyleSheet.create({ switch: { transformOrigin: 'right' } });
