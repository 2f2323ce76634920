import { useTranslation } from '../../../../i18n/useTranslation';
import { FontFamily, FontSize } from '../../../../theme/Fonts';
import { BorderRadiuses, Spacing } from '../../../../theme/Sizes';
import { Alert } from '../../../common/components';
import { stateOf, type LinkSchedule } from './linkState';

type Props = {
  modifiers: LinkSchedule | null | undefined;
  type?: 'list' | 'detail';
  size?: 'small' | 'standard';
};

/** When a link comes and goes, or that its redirect is over. */
export function StateMessage({ modifiers, type = 'detail', size = 'standard' }: Props) {
  const { t } = useTranslation();
  const state = stateOf(modifiers);
  if (!state) return null;
  const message =
    state.kind === 'redirectExpired' ? t('ExpressLink:stateExpiredMessage') : `${state.kind} ${state.date}`;
  return <Alert type="info" hideIcon={type === 'list'} {...{ size, message, messageStyle, containerStyle }} />;
}

const containerStyle = { marginTop: Spacing.SM, borderRadius: BorderRadiuses.SM };
const messageStyle = { fontSize: FontSize.ExtraSmall, fontFamily: FontFamily.Regular };
