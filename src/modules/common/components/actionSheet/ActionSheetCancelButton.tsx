/*
 * A ready-made action sheet row with the translated cancel label and icon.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '../../icons/Icon';
import { ActionSheetButton } from './ActionSheetButton';

type Props = {
  /**
   * Passing only `closeActionSheet` closes nothing: without this handler a press has no effect.
   */
  onPress?: (closeActionSheet: () => void) => void;
  closeActionSheet?: () => void;
  testID?: string;
};

export function ActionSheetCancelButton({ onPress = noop, closeActionSheet, testID }: Props) {
  const { t } = useTranslation();
  return (
    <ActionSheetButton
      buttonText={t('Global:cancel')}
      icon={<Icon name="cancel" />}
      onPress={onPress}
      closeActionSheet={closeActionSheet}
      testID={testID}
    />
  );
}

const noop = () => {};
