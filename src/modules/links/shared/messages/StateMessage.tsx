/*
 * Turns a link's schedule into an info alert through `getLinkState`, and renders nothing when that
 * yields no state.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { getLinkState, type LinkSchedule } from './linkState';

type Props = {
  modifiers: LinkSchedule | null | undefined;
  /**
   * Affects just the icon, which `list` hides.
   */
  type?: 'list' | 'detail';
  size?: 'small' | 'standard';
};

/** Shows when a scheduled link starts or expires, or that its redirect has ended. */
export function StateMessage({ modifiers, type = 'detail', size = 'standard' }: Props) {
  const { t } = useTranslation();
  const state = getLinkState(modifiers);
  if (!state) return null;
  // An ended redirect has a fixed text without a date. For the other states `kind` is part of the
  // translation key, so a new kind also needs a text under `LinksList:schedule`.
  const message =
    state.kind === 'redirectExpired'
      ? t('ExpressLink:stateExpiredMessage')
      : t(`LinksList:schedule.${state.kind}`, { date: state.date });
  return (
    <Alert
      type="info"
      size={size}
      hideIcon={type === 'list'}
      message={message}
      messageStyle={styles.text}
      containerStyle={[styles.box, size === 'small' && styles.small]}
    />
  );
}

const styles = StyleSheet.create({
  box: { marginTop: Spacing.SMD, borderRadius: BorderRadiuses.SM },
  // Matches `LinkMessageComponent`, which may be rendered directly above.
  small: { alignSelf: 'flex-start', maxWidth: '100%', paddingVertical: Spacing.SM },
  text: { fontSize: FontSize.ExtraSmall, fontFamily: FontFamily.Regular, lineHeight: 15 },
});
