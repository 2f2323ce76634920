import { Keyboard, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Switch, useChoice, type SwitchSizeValues } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { useUpdateLink } from '../changes/useUpdateLink';
import type { LinkMember } from '../Link';
import { hasUnsafeUrl, isCollection, isValid } from '../rules/linkRules';

/** Track colours of the visibility switch. An incomplete link can't go live, so its track stays grey when on. */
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

/** Toggles a link's visibility. The track colour also shows whether the link is incomplete or its URL unsafe. */
export function LinkEnableSwitch({ link, style, size = 'small', onValueChange }: Props) {
  const { t } = useTranslation();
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
      aria-label={[t('LinksList:displayOnCorvessa'), link.title].filter(Boolean).join(': ')}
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

/** A collection always counts as complete: its members have their own switches. */
export function switchStateOf(link: LinkMember): keyof typeof LinkEnableSwitchColors {
  if (isCollection(link)) return 'CompleteWithSafeUrl';
  if (!isValid(link)) return 'Incomplete';
  return hasUnsafeUrl(link) ? 'CompleteWithUnsafeUrl' : 'CompleteWithSafeUrl';
}

// Scales from the right, so that every size lines up with the row's right edge.
const styles = StyleSheet.create({ switch: { transformOrigin: 'right' } });
